namespace QvMetaTable.Defines;

/// <summary>Whether points pay a step of the season pass or the reward that repeats after the last step.</summary>
public enum QuestRewardType
{
    SeasonPassStepReward = 0,
    SeasonPassOverAgainReward = 1,
}
