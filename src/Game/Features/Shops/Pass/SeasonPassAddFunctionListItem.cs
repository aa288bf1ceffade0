using Game.Lobby;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Pass;

/// <summary>What the pass does elsewhere, and the way there.</summary>
public sealed class SeasonPassAddFunctionListItem : ListItem<SeasonPassAddFunctionListItem.ItemData>
{
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtDesc;
    [Bind] private GameObject _goActivated;
    [Bind] private GameObject _goNotActivated;
    [Bind] private Button _btnShortCut;

    protected override void Show(ItemData data)
    {
        bool isActive = DataManager.Mission.IsSeasonPassActive();
        _imgIcon.Sprite = AtlasService.GetCommon(data.Function.IconResource ?? "");
        _txtDesc.Value = SeasonPassContent.Describe(data.Function);
        _goActivated.SetActive(isActive);
        _goNotActivated.SetActive(!isActive);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnShortCut.Clicked += OnClickShortCut;
    }

    private void OnClickShortCut()
    {
        if (Data is ItemData data) LobbyScene.GoTo(data.Function.ShortCut);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(SeasonPassAddFunctionData function, int index) => (Function, Index) = (function, index);

        public SeasonPassAddFunctionData Function { get; }
    }
}
