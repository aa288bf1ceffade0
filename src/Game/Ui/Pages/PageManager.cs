using Game.Services;
using Game.Services.Assets;
using Game.Shell;
using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Ui.Pages;

/// <summary>Shows one page at a time and remembers the way back. A page is made when it is first asked for and kept as long as its scene.</summary>
public sealed class PageManager : SingletonComponent<PageManager>
{
    private readonly Dictionary<PageId, Page> _resources = [];
    private readonly List<Page> _hasOpenedPages = [];

    /// <summary>Each scene has its own, so that a request of the one before ends only itself.</summary>
    private HashSet<PageId> _loading = [];

    private PageView? _view;
    private PageTransitionView? _pageTransitionView;

    /// <summary>The page opened last. It stays so when it closes and no other is left.</summary>
    public Page? CurrentPage { get; private set; }

    /// <summary>The player is on the way to a page that is not there yet.</summary>
    public bool IsLoading => _loading.Count > 0;

    public static string PathOf(PageId id) => "UI/Page/Lobby/page_" + UIUtils.ToSnakeCase(id.ToString());

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene)
    {
        _view = scene.GetPageView();
        if (_view != null) _view.GameObject.SetActive(true);
        _pageTransitionView = scene.GetSceneView()?.GetPageTransitionView();
        _resources.Clear();
        _loading = [];
        _hasOpenedPages.Clear();
        CurrentPage = null;
        CollectPlacedPages(scene);
    }

    /// <summary>Shows a page; <paramref name="done"/> fills it before it opens. Asking for the one that is shown does nothing.</summary>
    public void OpenPage(PageId id, Action<Page>? done = null)
    {
        if (!CanOpen(id)) return;
        try
        {
            // Made before the old page goes, so that a broken one leaves the player where they were.
            var page = Find(id);
            if (page == null) page = Make(id, ResourceManager.LoadResource<Layout>(PathOf(id), ResourceManager.Bundle.ui_page));
            Show(page, done);
        }
        catch (Exception fault)
        {
            Log.Error($"Page {id}", fault);
        }
    }

    /// <summary>The same, but the page before stays until all pictures of the new one are read.</summary>
    public async Task OpenPageAsync(PageId id, Action<Page>? done = null)
    {
        if (!CanOpen(id)) return;
        var loading = _loading;
        try
        {
            var page = Find(id);
            if (page == null)
            {
                loading.Add(id);
                Layout? layout = null;

                // Another way would lead to a place over which this page then opens.
                using (TouchBlock.Begin("a page that is read", sparesTouches: true))
                    await ResourceManager.LoadResourceAsync<Layout>(PathOf(id), ResourceManager.Bundle.ui_page, loaded => layout = loaded);
                if (loading != _loading) return;
                loading.Remove(id);
                page = Make(id, layout);
            }

            Show(page, done);
        }
        catch (Exception fault)
        {
            Log.Error($"Page {id}", fault);
        }
        finally
        {
            loading.Remove(id);
        }
    }

    /// <summary>The first page on the way here that is of this type.</summary>
    public T? GetHasOpenedPage<T>() where T : Page => _hasOpenedPages.OfType<T>().FirstOrDefault();

    /// <summary>Closes all of these, in front and behind, and shows what is left.</summary>
    public void CloseAll(Predicate<PageId> isMeant)
    {
        Page[] pages = [.. _hasOpenedPages.Where(page => isMeant(page.GetId()))];
        if (pages.Length > 0) pages[^1].ForceClose(pages);
    }

    /// <summary>
    /// Closes all but the page in front, from which no way leads to their battles. The lowest goes first: otherwise those above would lead back to it.
    /// </summary>
    public void CloseOthers()
    {
        var front = CurrentPage;
        if (front == null) return;
        front.EndBattleMode();
        foreach (var page in _hasOpenedPages.Where(page => page != front).ToList()) page.Close();
    }

    internal void OnOpen(Page page)
    {
        GameService.Instance.TooltipManager.HideTooltip();
        CurrentPage = page;
        page.GameObject.MoveToFront();
        GameService.Instance.EscapeManager.AddBackView(page);
        _hasOpenedPages.Remove(page);
        _hasOpenedPages.Add(page);
    }

    internal void OnClose(Page page)
    {
        Leave(page);
        OpenLast();
    }

    internal void OnForcedClose(Page[] pages)
    {
        foreach (var page in pages) Leave(page);
        OpenLast();
    }

    private bool CanOpen(PageId id)
    {
        if (_loading.Contains(id) || (CurrentPage != null && CurrentPage.IsOpened && CurrentPage.GetId() == id)) return false;
        if (Find(id) != null || LayoutLibrary.Has(PathOf(id))) return true;
        GameService.Instance.ToastManager.ShowOpensSoon();
        return false;
    }

    private Page? Find(PageId id) => _resources.GetValueOrDefault(id) is { } known && known != null ? known : null;

    private Page Make(PageId id, Layout? layout)
    {
        if (layout is null) throw new InvalidOperationException($"The layout {PathOf(id)} is missing.");
        if (_view == null) throw new InvalidOperationException("This scene has no layer for pages.");
        var page = layout.Create<Page>(_view.GameObject);
        page.SetManager(this);
        return _resources[id] = page;
    }

    private void Show(Page page, Action<Page>? done)
    {
        var before = CurrentPage;
        if (before != null && before != page) before.GameObject.SetActive(false);
        page.GameObject.SetActive(true);
        try
        {
            done?.Invoke(page);
        }
        catch
        {
            // One that cannot be filled leaves the player where they were.
            page.GameObject.SetActive(false);
            if (before != null) before.GameObject.SetActive(before.IsOpened);
            throw;
        }

        if (before != null) before.Release(page.GetId());
        page.KeepMode();
        page.Open();

        // While it was read, taps had no answer.
        TouchDispatcher.IgnoreRepeat();
        if (_pageTransitionView != null) _pageTransitionView.Show(page.GetId());
    }

    private void Leave(Page page)
    {
        GameService.Instance.EscapeManager.RemoveBackView(page);
        page.GameObject.SetActive(false);
        _hasOpenedPages.Remove(page);
    }

    private void OpenLast()
    {
        var lobby = GameService.Instance.SceneController.LobbyScene;
        if (_hasOpenedPages.Count > 0)
        {
            _hasOpenedPages[^1].TakeUpMode();
            OpenPage(_hasOpenedPages[^1].GetId());
        }
        else if (lobby != null)
        {
            lobby.OnSelectCampaign(true);
        }
    }

    private void CollectPlacedPages(IScene scene)
    {
        if (scene.GetSceneView() is not { } view) return;
        var placed = new List<Page>();
        view.GetCanvas().GetAllInChildren(placed);
        foreach (var page in placed)
        {
            page.SetManager(this);
            page.Close();
            _resources[page.GetId()] = page;
        }
    }
}
