namespace QvCore.Logics;

/// <summary>The tables in which events have their goals. All goals of one follow the same rules.</summary>
public enum EventGoalTable
{
    /// <summary>Days on which the player came.</summary>
    WeeklyAttendance,
    /// <summary>Goals in parts that open one after the other.</summary>
    PartMission,
    /// <summary>Plain goals, each with a reward to collect.</summary>
    Contents,
    /// <summary>Goals that bring points for a pass.</summary>
    SeasonPass,
    /// <summary>Goals that can be reached again and again; their coins come by mail.</summary>
    Trade,
    /// <summary>The monthly calendar, which has endpoints of its own.</summary>
    MonthlyAttendance,
    /// <summary>The events among which the player chooses; their goals count.</summary>
    ChoiceGroup,
    /// <summary>A mini-game, which pays for its scores.</summary>
    FindWay,
}
