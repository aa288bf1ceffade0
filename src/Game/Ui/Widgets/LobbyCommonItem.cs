/*
 * Shows one bag item: its icon, count and frame, looked up in the item table by the item's meta
 * id. Set_Info stores the item and then calls UpdateView, which can be called again alone to
 * redraw the stored one. The selection marks are switched separately and survive a redraw.
 */
using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using InventoryItem = QvApiModels.Inventory.ListResponse.InventoryItem;

namespace Game.Ui.Widgets;

/// <summary>A place for something from the bag, ready for layouts of the lobby.</summary>
public class LobbyCommonItem : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Image _imgFrame;
    [Bind] private Text _txtCount;
    [Bind] private GameObject? _goReinforce;
    [Bind] private GameObject? _goType;
    [Bind] private GameObject? _goSelectedHost;
    [Bind] private GameObject? _goSelectedSource;
    [Bind] private GameObject? _goSelectedNoneCheck;
    [Bind] private GameObject? _goOwnerInfo;

    [NotInLayout]
    public InventoryItem? ItemBase { get; private set; }

    public void Set_ActiveHost(bool isValue) => Show(_goSelectedHost, isValue);

    public void Set_ActiveSource(bool isValue) => Show(_goSelectedSource, isValue);

    public void Set_ActiveSelectedNoneCheck(bool isValue) => Show(_goSelectedNoneCheck, isValue);

    public virtual void Set_Info(InventoryItem item)
    {
        ItemBase = item;
        UpdateView();
    }

    public virtual void UpdateView()
    {
        // Without an item or a table row nothing is touched, so the place keeps what it showed
        // before.
        if (ItemBase is not { } item || MetaTableManager.ItemRepository.Get(item.ItemMetaId) is not { } row) return;
        _imgIcon.Sprite = AtlasService.GetItemLargeIcon(row.IconResource);
        _txtCount.Value = item.Count.ToString(CultureInfo.InvariantCulture);
        // Other popup types leave the frame's sprite as it was.
        if (row.PopupType is ItemPopupType.Normal or ItemPopupType.Use) _imgFrame.Sprite = AtlasService.GetItemFrame(row.ItemGrade);
        // Hidden again on every redraw, so an override that wants these parts must show them after
        // calling the base.
        Show(_goReinforce, false);
        Show(_goType, false);
        Show(_goOwnerInfo, false);
    }

    private static void Show(GameObject? part, bool isShown)
    {
        if (part != null) part.SetActive(isShown);
    }
}
