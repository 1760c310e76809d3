// The game opens these pages with the names of the company and the app. Anybody else may write a link, too: what is no name is not shown.
const query = new URLSearchParams(location.search);
for (const place of document.querySelectorAll('[data-name]')) {
  const name = query.get(place.dataset.name);
  if (/^[\p{L}\p{N} .,'’·&()（）-]{1,80}$/u.test(name ?? '')) place.textContent = name;
}
