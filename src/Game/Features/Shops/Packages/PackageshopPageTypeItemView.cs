using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops.Packages;

/// <summary>Each package has the whole page. Several are leafed through.</summary>
public sealed class PackageshopPageTypeItemView : PackageshopItemView
{
    [Bind] private PackageOffer _offer;
    [Bind] private Button? _btnNext;

    private int _page;

    public override void UpdateView(int moveTableId)
    {
        int wanted = Packages.FindIndex(package => package.Id == moveTableId);
        if (wanted >= 0) Turn(wanted);
        _offer.Show(_content, Packages[_page]);
        if (_btnNext != null) _btnNext.GameObject.SetActive(Packages.Count > 1);
    }

    protected override void OnStarted()
    {
        if (_btnNext != null) _btnNext.Clicked += OnClick_Next;
    }

    private void Turn(int page)
    {
        if (page == _page) return;
        _page = page;
        ShowPicture(Shelf.PictureOf(page));
    }

    private void OnClick_Next()
    {
        Turn((_page + 1) % Packages.Count);
        UpdateView(0);
    }
}
