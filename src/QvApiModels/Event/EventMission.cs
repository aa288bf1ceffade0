/*
 * Pairs a quest's goal with the player's score and whether its reward was taken; nullable fields
 * keep a missing value apart from 0.
 */
namespace QvApiModels.Event;

/// <summary>A goal of an event with the player's progress.</summary>
public sealed class EventMission
{
    public int MetaId { get; set; }
    public int? GroupNum { get; set; }
    public int? PartGroupNum { get; set; }
    public bool? GroupQuest { get; set; }
    public string? QuestName { get; set; }
    public int? QuestId { get; set; }
    public int QuestGoal { get; set; }
    public int QuestScore { get; set; }
    public int QuestRepetition { get; set; }
    public int? RewardMetaId { get; set; }
    public bool Rewarded { get; set; }
}
