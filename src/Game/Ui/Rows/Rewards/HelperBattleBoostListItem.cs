using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using BoostRow = QvMetaTable.Tables.BoostData;

namespace Game.Ui.Rows.Rewards;

/// <summary>A boost that helpers take into battle, with how many there are.</summary>
public sealed class HelperBattleBoostListItem : ListItem<HelperBattleBoostListItem.HelperBattleBoostListItemData>
{
    [Bind] private Image _imgBg;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtCount;
    [Bind] private GameObject? _goEmpty;
    [Bind] private Text? _txtHasCount;

    protected override void Show(HelperBattleBoostListItemData data)
    {
        GameObject.SetActive(true);
        _imgBg.Sprite = AtlasService.GetHelperBoostBg(data is { IsAcquireHelper: true, ItemData: { } item } ? item.ItemGrade : ItemGrade.Rare);
        _imgIcon.Sprite = AtlasService.GetItemLargeIcon(data.GetIconResource());
        _txtCount.Value = data.GetCountString();
        if (_goEmpty != null) _goEmpty.SetActive(data is { IsEmptyCheck: true, IsAcquireHelper: true, Amount: < 1 });
        if (_txtHasCount != null) _txtHasCount.Value = data.IsHasCount ? LocalText.GetStringFormat("Boost_Storage_Quantity", data.HasCount) : "";
        SetUIEffectModeInGroup(data.IsAcquireHelper ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    public sealed class HelperBattleBoostListItemData : RewardListItem.RewardListItemData
    {
        /// <summary>A boost that the player gets.</summary>
        public HelperBattleBoostListItemData(int index, int itemId, int count)
            : base(index, RewardListItem.RewardType.HelperBattleBoost, itemId, count, MetaTableManager.ItemRepository.Get(itemId))
        {
            BoostData = MetaTableManager.BoostRepository.GetDataToItemId(itemId);
            HasCount = DataManager.Inventory.GetItemAmount(itemId);
        }

        /// <summary>A boost in a helper's bag.</summary>
        /// <param name="maxCount">How many fit; 0 when that is of no interest.</param>
        public HelperBattleBoostListItemData(int index, int itemId, int count, int maxCount, bool isAcquired = true, bool isEmptyCheck = true)
            : this(index, itemId, count) => (MaxCount, IsAcquireHelper, IsEmptyCheck, IsHasCount) = (maxCount, isAcquired, isEmptyCheck, true);

        public HelperBattleBoostListItemData(int index, HelperDataManager.Boost boost, bool isAcquired, bool isEmptyCheck)
            : this(index, boost.MetaData?.ItemId ?? 0, boost.Count, boost.MaxCount, isAcquired, isEmptyCheck) { }

        public BoostRow? BoostData { get; }

        public int MaxCount { get; }

        public long HasCount { get; }

        public bool IsAcquireHelper { get; } = true;

        /// <summary>Whether an empty place is marked, so that the player fills it.</summary>
        public bool IsEmptyCheck { get; }

        /// <summary>Whether the row also says how many the player has.</summary>
        public bool IsHasCount { get; }

        public string GetCountString()
        {
            string count = Amount.ToString(CultureInfo.InvariantCulture);
            if (MaxCount >= 1) return $"{count}/{MaxCount}";
            return Amount < 1 ? "" : count;
        }
    }
}
