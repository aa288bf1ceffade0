using Game.Services.Texts;

namespace Game.Ui.Rows.Rewards;

/// <summary>Points that a mission gives for the season.</summary>
public sealed class QuestPointListItem : SlotListItem
{
    private const string Frame = "itemslot_common";

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not QuestPointListItemData data) return;
        ShowThing(AtlasService.GetQuestLargeIcon(data.QuestId), AtlasService.GetItemFrame(Frame));
        ShowCount(data.Amount);
    }

    public sealed class QuestPointListItemData(int index, int questId, int amount)
        : ItemListItem.ItemListItemData(index, RewardListItem.RewardType.QuestPoint, questId, amount)
    {
        public int QuestId { get; } = questId;

        public override string GetName() => LocalText.GetString("SeasonPass_Point_Title");

        public override string GetDesc() => LocalText.GetString("SeasonPass_Point_Dec");
    }
}
