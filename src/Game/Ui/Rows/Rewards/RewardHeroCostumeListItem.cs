using Game.Services.Texts;
using QvApiModels.Common;
using QvMetaTable.Tables;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Rows.Rewards;

/// <summary>Something new to wear for a hero.</summary>
public sealed class RewardHeroCostumeListItem : HeroFaceListItem
{
    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        if (data is { UnitCostumeData: { } costume, UnitData: { } hero }) ShowFace(hero, AtlasService.GetUnitSmallFrame(hero.ColorType, hero.BirthGrade), costume.CostumeType);
        else ShowNobody();
    }

    public sealed class ItemData : ItemListItem.ItemListItemData
    {
        public ItemData(int index, int costumeId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
            : base(index, RewardListItem.RewardType.HeroCostume, costumeId, amount, reasonType, reasonId)
        {
            UnitCostumeData = MetaTableManager.UnitCostumeRepository.Get(costumeId);
            UnitData = MetaTableManager.UnitRepository.Get(UnitCostumeData?.UnitId ?? 0);
            ItemData = MetaTableManager.ItemRepository.Get(UnitCostumeData?.ItemId ?? 0);
        }

        public UnitCostumeData? UnitCostumeData { get; }

        public HeroRow? UnitData { get; }

        /// <summary>Many clothes have the same name, so it says whose they are.</summary>
        public override string GetName() => LocalText.GetStringFormat("Costume_Name", LocalText.GetString(UnitData?.StrName), base.GetName());
    }
}
