/*
 * Fills a goal row with a description and a progress text, after the base class has taken the data
 * and ShowGoal has set the marks, the fading and the reward. What the progress text says depends
 * on the quest object: minutes, the name of a stage, or score over goal.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Events;

/// <summary>A deed of an event, with how much of it is asked.</summary>
public sealed class EventRewardListItem : EventRewardListItemBase
{
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtValue;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventViewItemDataBase data) return;
        ShowGoal(data);
        // Index counts from zero, so the first row, index 0, is written as number 1.
        _txtDesc.Value = data.EventType == EventType.AccessTime ? LocalText.GetStringFormat(data.StrDesc, data.Index + 1) : LocalText.GetString(data.StrDesc);
        _txtValue.Value = GetValue(data);
    }

    /// <summary>
    /// A stage that the table does not know fails the pattern and falls through to score over goal.
    /// </summary>
    private static string GetValue(EventViewItemDataBase data) => data.QuestObject switch
    {
        QuestObject.AccessTime => LocalText.GetStringFormat("Common_Remaining_Time_Minute", data.QuestGoal),
        QuestObject.CampaignStageClear when MetaTableManager.CampaignRepository.Get(data.QuestObjectId) is { } stage => LocalText.GetString(stage.StrStage),
        _ => $"{UIUtils.ToMonetary(data.QuestScore)}/{UIUtils.ToMonetary(data.QuestGoal)}",
    };
}
