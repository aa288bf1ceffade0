using Game.Shell;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Each package has the whole page. Where there are several, each has a key that turns to it.</summary>
public abstract class PackageshopPagedItemView : PackageshopItemView
{
    [Bind] private ToggleGroup _pages;
    [Bind] private Toggle[] _btnPages = [];

    private int _page;

    /// <summary>The one that is seen, and bought.</summary>
    protected PackageShopData Package => Packages[_page];

    public override void UpdateView(int moveTableId)
    {
        int wanted = Packages.FindIndex(package => package.Id == moveTableId);
        if (wanted >= 0) Turn(wanted);
        for (int i = 0; i < _btnPages.Length; i++) _btnPages[i].GameObject.SetActive(Packages.Count > 1 && i < Packages.Count);
        _pages.SelectQuietly(_page);
        ShowPackage();
    }

    /// <summary>For who paints the shop: the page fetches its pictures anew.</summary>
    public void RedownloadImages()
    {
        GameService.Instance.UITextureDownload.DeletePreferences();
        DataManager.Packageshop.ForgetPictures();
        ShowPicture(Shelf.PictureOf(_page));
    }

    protected override void OnStarted() => _pages.Changed += OnClick_Page;

    protected abstract void ShowPackage();

    private void Turn(int page)
    {
        if (page == _page) return;
        _page = page;
        ShowPicture(Shelf.PictureOf(page));
    }

    private void OnClick_Page(int page)
    {
        if (page < 0 || page >= Packages.Count) return;
        Turn(page);
        ShowPackage();
    }
}
