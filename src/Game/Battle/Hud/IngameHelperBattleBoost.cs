using System.Globalization;
using Game.Data;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>One of the helper's boosts, and how often it can still be used. A tap lets the player choose whom it is for.</summary>
public sealed class IngameHelperBattleBoost : ContentViewBase
{
    [Bind] private Image _frame;
    [Bind] private Button _btn;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtCount;
    [Bind] private CanvasGroup _look;

    private int _slot;
    private int _count;

    [NotInLayout]
    public int MetaId { get; private set; }

    public bool CanUse => GameObject.ActiveSelf && _count > 0;

    /// <summary>Not every helper has a boost for each key.</summary>
    public void Set(int slot, HelperDataManager.Boost? boost)
    {
        _slot = slot;
        GameObject.SetActive(boost?.MetaData != null);
        if (boost?.MetaData is not { } row) return;
        MetaId = row.Id;
        var item = MetaTableManager.ItemRepository.Get(row.ItemId);
        _imgIcon.Sprite = AtlasService.GetItemLargeIcon(item?.IconResource);
        _frame.Sprite = AtlasService.GetIngameBoostFrame(item?.ItemGrade ?? ItemGrade.None);
        UpdateCount(boost.Count);
    }

    public void UpdateCount(int count)
    {
        _count = count;
        _txtCount.Value = count.ToString(CultureInfo.InvariantCulture);
        _look.Alpha = count > 0 ? 1 : 0.45f;
        _btn.Interactable = count > 0;
    }

    protected override void OnCreated() => _btn.Clicked += () =>
    {
        if (_count > 0) GameService.Instance.EventManager.FireEvent(HudEvents.SelectBoost, _slot);
    };
}
