namespace QvMetaTable.Defines;

/// <summary>When a passive skill may trigger.</summary>
public enum PassiveSkillTriggerTiming
{
    Always = 0,
    BattleStart = 1,
    WaveStart = 2,
    UserTurnStart = 3,
    UserSkillActiveBefore = 4,
    UserSkillActiveAfter = 5,
}
