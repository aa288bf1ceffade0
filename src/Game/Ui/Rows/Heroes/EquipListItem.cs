using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Custom;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Ui.Rows.Heroes;

/// <summary>A piece of a hero's equipment, and how often it was reinforced.</summary>
public sealed class EquipListItem : ListItem
{
    [Bind] private GameObject _go;
    [Bind] private Image _imgIcon;
    [Bind] private Image? _imgFrame;
    [Bind] private Image? _imgCategory;
    [Bind] private GameObject _goReinforceCount;
    [Bind] private Text _txtReinforceCount;

    public void OnInitialize() => SetActive(false);

    public void SetActive(bool active) => _go.SetActive(active);

    public void SetActiveReinforceCount(bool active) => _goReinforceCount.SetActive(active);

    public void SetReinforceCountColor(Color color) => _txtReinforceCount.Color = color;

    /// <summary>Without a piece the place is empty.</summary>
    public void UpdateView(EquipListItemData? data)
    {
        if (data == null) SetActive(false);
        else UpdateView((ListItemData)data);
    }

    public override void UpdateView(ListItemData listItemData)
    {
        SetActive(true);
        base.UpdateView(listItemData);
        if (listItemData is not EquipListItemData data) return;
        var item = data.ItemData;
        _imgIcon.Sprite = AtlasService.GetEquipIcon(item?.IconResource) ?? AtlasService.GetItemLargeIcon(item?.IconResource);
        if (_imgFrame != null) _imgFrame.Sprite = AtlasService.GetEquipItemSlotBg(data.ReinforceCount);
        if (_imgCategory != null) _imgCategory.Sprite = item == null ? null : AtlasService.GetEquipItemSlotCategory(data.ReinforceCount, item.Category);
        SetActiveReinforceCount(data.ReinforceCount > 0);
        _txtReinforceCount.Value = string.Create(CultureInfo.InvariantCulture, $"+{data.ReinforceCount}");
        SetUIEffectModeInGroup();
    }

    public sealed class EquipListItemData : ListItemData
    {
        private const string ReleaseLevel = "EquipmentReleaseLevel";

        public EquipListItemData(int equipmentLvId, int reinforceCount, int passiveSkillId, bool isPassiveSkillLocked, int index)
        {
            (Index, EquipmentLvId, ReinforceCount, PassiveSkillId, IsPassiveSkillLocked) = (index, equipmentLvId, reinforceCount, passiveSkillId, isPassiveSkillLocked);
            var piece = MetaTableManager.EquipmentLvRepository.Get(equipmentLvId);
            bool isReleased = reinforceCount > MetaTableManager.ConstantRepository.GetInt(ReleaseLevel);
            HasPassive = isReleased && passiveSkillId > 0;
            ItemData = MetaTableManager.ItemRepository.Get((isReleased ? piece?.ItemId2 : piece?.ItemId1) ?? 0);
        }

        public int EquipmentLvId { get; }

        public int ReinforceCount { get; }

        /// <summary>0 when the piece has none.</summary>
        public int PassiveSkillId { get; }

        /// <summary>Whether its passive skill works. That of a piece which was reset sleeps until it is unleashed again.</summary>
        public bool HasPassive { get; }

        /// <summary>Whether the next try keeps the skill.</summary>
        public bool IsPassiveSkillLocked { get; }

        /// <summary>What pictures the piece. It changes when the piece is released.</summary>
        public ItemData? ItemData { get; }

        /// <summary>What the piece adds now, and what the next step costs.</summary>
        public EquipmentReinforceCustomData Step => StepAt(ReinforceCount);

        /// <summary>The same at another level.</summary>
        public EquipmentReinforceCustomData StepAt(int level) =>
            MetaTableManager.EquipmentReinforceCustomRepository.Get(MetaTableManager.EquipmentLvRepository.GetEquipmentId(EquipmentLvId, level));
    }
}
