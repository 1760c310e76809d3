// The game opens these pages with the names of the company and the app.
const query = new URLSearchParams(location.search);
for (const place of document.querySelectorAll('[data-name]')) {
  place.textContent = query.get(place.dataset.name) || place.textContent;
}
