/*
 * Draws one helper and turns a long press on it into a request to explain the boost or special
 * block under the finger. Show fills portrait, boosts and block from a HelperListItemData, whose
 * constructors cap the boost counts by the inventory. OnStarted hooks the press; the handler looks
 * for the part under the point and raises ClickEventBoost or ClickEventBonus with its record and
 * the tooltip's place. On release it raises one of them with null, and _isBonusOpen carries that
 * choice over from the press.
 */
using System.Numerics;
using Game.Data;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using HelperRow = QvMetaTable.Tables.HelperData;

namespace Game.Ui.Rows.Helpers;

/// <summary>A helper with boosts and special block. Held, each of these explains itself.</summary>
public class HelperListItem : ListItem<HelperListItem.HelperListItemData>
{
    private const float PortraitAlpha = 0.7f;
    private const float ItemAlpha = 0.5f;

    [Bind] private HelperPortraitListItem _portrait;
    [Bind] private HelperBattleBoostListItem[] _boosts = [];
    [Bind] private HelperBonusBlock _bonusBlock;
    [Bind] private CanvasGroup? _portraitGroup;
    [Bind] private CanvasGroup? _itemGroup;
    [Bind] private GameObject _goSelect;
    [Bind] private GameObject _goSelectFrame;
    [Bind] private GameObject _goNew;
    [Bind] private Transform _rtTooltip;
    [Bind] private LongPress _press;

    /// <summary>A boost is held, with the place for its explanation; or none any more.</summary>
    [NotInLayout]
    public Action<HelperBattleBoostListItem.HelperBattleBoostListItemData?, Vector2>? ClickEventBoost { get; set; }

    /// <summary>The same for the special block.</summary>
    [NotInLayout]
    public Action<BonusBlockData?, Vector2>? ClickEventBonus { get; set; }

    /// <summary>
    /// Set when a press lands on the special block and read at the release, so that the null goes
    /// to the event that opened the explanation.
    /// </summary>
    private bool _isBonusOpen;

    protected override void Show(HelperListItemData data)
    {
        _portrait.UpdateView(data.PortraitListItemData);
        Slots.Fill(_boosts, data.BoostListItemDatas, static (row, boost) => row.UpdateView(boost));
        _bonusBlock.UpdateView(data.BonusBlock, data.IsAcquiredHelper);
        SetAlpha(data.IsAcquiredHelper);
        _goNew.SetActive(data.IsNew);
        UpdateSelect(data.IsSelected);
    }

    /// <summary>
    /// Switches only the marks and leaves IsSelected in the record alone. A caller must set both,
    /// or the next Show brings the old state back.
    /// </summary>
    public void UpdateSelect(bool isSelected)
    {
        _goSelect.SetActive(isSelected);
        _goSelectFrame.SetActive(isSelected);
    }

    /// <summary>
    /// A layout may lack either group, which is then skipped. An acquired helper gets full opacity,
    /// another one 0.7 on the portrait group and 0.5 on the item group.
    /// </summary>
    protected void SetAlpha(bool isAcquired)
    {
        if (_portraitGroup != null) _portraitGroup.Alpha = isAcquired ? 1 : PortraitAlpha;
        if (_itemGroup != null) _itemGroup.Alpha = isAcquired ? 1 : ItemAlpha;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _press.Changed += OnClick_Pressed;
    }

    private void OnClick_Pressed(bool isPress, Vector2 position)
    {
        // A release after a press that hit nothing also arrives here and goes to the boost event,
        // so listeners must bear a null without an earlier record.
        if (!isPress)
        {
            if (_isBonusOpen) ClickEventBonus?.Invoke(null, Vector2.Zero);
            else ClickEventBoost?.Invoke(null, Vector2.Zero);
            return;
        }

        // Cleared before the checks below, so that a press which finds no record or no block
        // cannot inherit the state of the last one.
        _isBonusOpen = false;
        if (Data is not HelperListItemData data) return;
        // The position is local to the press area, while each cell tests in its own space; world
        // coordinates are the common ground.
        var world = _press.Transform.ToWorld(position);
        // Where cells overlap, the later one wins. The index found here also picks the record, so
        // cells and BoostListItemDatas must keep the same order, and an active cell needs a record
        // at its index.
        int boost = Array.FindLastIndex(_boosts, cell => cell.GameObject.ActiveSelf && IsClickPoint(cell.Transform, world));
        if (boost >= 0)
        {
            ClickEventBoost?.Invoke(data.BoostListItemDatas[boost], _rtTooltip.Position);
        }
        else if (IsClickPoint(_bonusBlock.Rt, world))
        {
            _isBonusOpen = true;
            ClickEventBonus?.Invoke(data.BonusBlock, _rtTooltip.Position);
        }
    }

    private static bool IsClickPoint(Transform cell, Vector2 world) => cell.Rect.Contains(cell.ToLocal(world));

    public sealed class HelperListItemData : ListItemData
    {
        /// <summary>A helper of the player.</summary>
        public HelperListItemData(int index, HelperDataManager.Helper helper, bool isAcquired = true, bool isNewCheck = false, bool isAlreadyHas = true)
            : this(index, helper.HelperId, helper.MetaData, isAcquired, isAlreadyHas)
        {
            foreach (var boost in helper.Boosts)
            {
                // The bag may hold more or less than when the helper was last filled up.
                if (isAcquired && boost.MetaData != null) boost.UpdateLeftCount((int)Math.Min(DataManager.Inventory.GetItemAmount(boost.MetaData.ItemId), boost.MaxCount));
                // Count is read before Add runs, so the boosts are numbered 0, 1, 2 in their
                // order.
                BoostListItemDatas.Add(new HelperBattleBoostListItem.HelperBattleBoostListItemData(BoostListItemDatas.Count, boost, isAcquired, true));
            }

            BonusBlock = helper.BonusBlock;
            IsNew = isNewCheck && DataManager.Helper.IsNewHelper(HelperDataManager.Page.Heroes, HelperId);
        }

        /// <summary>A helper as the tables know them.</summary>
        public HelperListItemData(int index, HelperRow helper, bool isAlreadyHas = true, bool isAcquired = true)
            : this(index, helper.Id, helper, isAcquired, isAlreadyHas)
        {
            foreach (var boost in helper.Boosts)
            {
                // A boost without a row in the table gets item id 0, and the count is then asked
                // for that id.
                int itemId = MetaTableManager.BoostRepository.Get(boost.Id)?.ItemId ?? 0;
                // The stock is capped before it is narrowed to int: 5000 in the bag with a
                // capacity of 30 gives 30.
                int count = (int)Math.Min(DataManager.Inventory.GetItemAmount(itemId), boost.Capacity);
                BoostListItemDatas.Add(new HelperBattleBoostListItem.HelperBattleBoostListItemData(BoostListItemDatas.Count, itemId, count, boost.Capacity, isAcquired));
            }

            BonusBlock = MetaTableManager.BonusBlockRepository.Get(helper.BonusBlockId);
        }

        /// <summary>
        /// Runs before the body of either public constructor, so HelperId is set when the new mark
        /// is looked up. Without a table row the grade is BirthGrade.None.
        /// </summary>
        private HelperListItemData(int index, int helperId, HelperRow? row, bool isAcquired, bool isAlreadyHas)
        {
            (Index, HelperId, HelperData, Grade, IsAcquiredHelper, IsAlreadyHas) = (index, helperId, row, row?.BirthGrade ?? BirthGrade.None, isAcquired, isAlreadyHas);
            PortraitListItemData = new HelperPortraitListItem.HelperPortraitListItemData(index, row, isAcquired);
        }

        public int HelperId { get; }

        public HelperRow? HelperData { get; }

        public BirthGrade Grade { get; }

        public bool IsSelected { get; set; }

        public bool IsAcquiredHelper { get; }

        public bool IsNew { get; set; }

        public bool IsAlreadyHas { get; }

        public HelperPortraitListItem.HelperPortraitListItemData PortraitListItemData { get; }

        public List<HelperBattleBoostListItem.HelperBattleBoostListItemData> BoostListItemDatas { get; } = [];

        public BonusBlockData? BonusBlock { get; }
    }
}
