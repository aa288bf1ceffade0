/*
 * Tells for a kind of event which table holds its goals, whether those goals are missions, and how
 * many rows a group has. GoalsOf is the one place that sorts kinds into tables; HasMissions and
 * CountGoals both start from its answer. Trade and TradeEpisode, for example, both lead to the
 * trade table, so they have no missions and are counted by its group.
 */
using QvMetaTable;
using QvMetaTable.Defines;

namespace QvCore.Logics;

/// <content>What the kinds of events have their goals from.</content>
public static partial class Logics
{
    /// <summary>
    /// The switches have no default arm, so a kind that GoalsOf does not list throws at run time,
    /// also through the two other methods. A new kind needs an arm in GoalsOf; a new table also
    /// needs one in CountGoals and a decision in HasMissions. CountGoals does not count alike
    /// everywhere: the monthly calendar ignores the group and counts the whole table, a choice
    /// group without a list counts 0, and the mini-game gives only 0 or 1.
    /// </summary>
    public static class Events
    {
        /// <summary>The table of all kinds of events.</summary>
        public static EventGoalTable GoalsOf(EventType type) => type switch
        {
            EventType.WeeklyAttendance or EventType.WeeklyAttendanceStory or EventType.PaymentAttendance => EventGoalTable.WeeklyAttendance,
            EventType.PartMission or EventType.PartMissionTalk or EventType.PartMissionHeroGrown => EventGoalTable.PartMission,
            EventType.Achievement or EventType.AccessTime or EventType.LeagueWarTier => EventGoalTable.Contents,
            EventType.EventSeasonPass => EventGoalTable.SeasonPass,
            EventType.Trade or EventType.TradeEpisode => EventGoalTable.Trade,
            EventType.MonthlyAttendance => EventGoalTable.MonthlyAttendance,
            EventType.ChoiceGroup => EventGoalTable.ChoiceGroup,
            EventType.FindWay => EventGoalTable.FindWay,
        };

        /// <summary>Whether its goals are missions with rewards to collect. Such an event is over when all are collected.</summary>
        public static bool HasMissions(EventType type) =>
            GoalsOf(type) is EventGoalTable.WeeklyAttendance or EventGoalTable.PartMission or EventGoalTable.Contents or EventGoalTable.SeasonPass;

        /// <summary>How many rows of which table an event lives on. Without any it is shown, and never pays.</summary>
        public static (string Table, int Count) CountGoals(MetaTableService tables, EventType type, int group) => GoalsOf(type) switch
        {
            EventGoalTable.WeeklyAttendance => (tables.EventWeeklyAttendanceRepository.TableFileName, tables.EventWeeklyAttendanceRepository.GetGroupDataCount(group)),
            EventGoalTable.PartMission => (tables.EventPartMissionRepository.TableFileName, tables.EventPartMissionRepository.GetGroupDataCount(group)),
            EventGoalTable.Contents => (tables.EventContentsRepository.TableFileName, tables.EventContentsRepository.GetGroupDataCount(group)),
            EventGoalTable.SeasonPass => (tables.EventSeasonPassRepository.TableFileName, tables.EventSeasonPassRepository.GetGroupDataCount(group)),
            EventGoalTable.Trade => (tables.EventTradeRepository.TableFileName, tables.EventTradeRepository.GetGroupDataCount(group)),
            EventGoalTable.MonthlyAttendance => (tables.EventMonthlyAttendanceRepository.TableFileName, tables.EventMonthlyAttendanceRepository.GetValues().Count),
            EventGoalTable.ChoiceGroup => (tables.EventChoiceGroupRepository.TableFileName, tables.EventChoiceGroupRepository.GetDatasByChoiceGroup(group)?.Count ?? 0),
            EventGoalTable.FindWay => (tables.EventMiniGameFindWayRepository.TableFileName, tables.EventMiniGameFindWayRepository.GetGroupData(group) == null ? 0 : 1),
        };
    }
}
