using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>The page of a shelf. Its pictures come from the content host, a little later.</summary>
public abstract class PackageshopItemView : ContentViewBase<PackageshopMainContent>
{
    [Bind] private Image _imgBg;

    protected PackageShelf Shelf { get; private set; } = new([]);

    protected List<PackageShopData> Packages => Shelf.Packages;

    public virtual void SetData(PackageshopMainContent shop, PackageShelf shelf)
    {
        OnInitialize(shop);
        Shelf = shelf;
        DataManager.Packageshop.ShowPicture(_imgBg, shelf.Picture);
    }

    /// <summary>Shows how things stand.</summary>
    /// <param name="moveTableId">A package that the player wants to see, or 0.</param>
    public abstract void UpdateView(int moveTableId);

    protected void ShowPicture(string name) => DataManager.Packageshop.ShowPicture(_imgBg, name);
}
