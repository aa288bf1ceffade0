/*
 * Goes through the event rows and reports those without goals, without a matching number and name
 * in the server's enum, or without a page or banner. Rows of event_choice_group_data are checked
 * for goals only. Run is an iterator, so even the files are read only once somebody enumerates it.
 */
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using SentType = QvApiModels.Event.Enums.EventType;

namespace ContentBuilder.Names;

/// <summary>What the game would pass over in silence: events without goals never pay, those without a page are never seen, and those that cannot be named to the server never claimed.</summary>
internal static class EventCheck
{
    private const string Pages = "Layouts/UI/OutGame/Event", Banners = "Layouts/UI/Popup/event/popup_event_banner.xml";

    public static IEnumerable<string> Run(MetaTableService tables, ContentFolder content)
    {
        string banners = File.ReadAllText(Path.Combine(content.Root, Banners));
        // The underscores go so that part_mission.xml matches an event type PartMission, which is
        // lowered to partmission below. The file names keep their case, so they have to be in
        // lower case already.
        HashSet<string> pages = [.. content.Files(Pages, "*.xml").Select(file => Path.GetFileNameWithoutExtension(file).Replace("_", "", StringComparison.Ordinal))];
        foreach (EventData row in tables.EventRepository.GetValues())
        {
            string place = $"event_data, row {row.Id}";
            if (MissingGoals(tables, row.EventType, row.GroupNum) is { } fault) yield return $"{place}, {fault}";
            bool isBanner = row.EventPopupType == EventPopupType.Banner;
            bool isSeen = isBanner ? banners.Contains($"eventType=\"{row.EventType}\"", StringComparison.Ordinal) : pages.Contains(row.EventType.ToString().ToLowerInvariant());
            // The cast keeps the number and the comparison is by name, so both have to agree. A
            // number that the other enum lacks prints as digits and differs too.
            if ($"{(SentType)row.EventType}" != $"{row.EventType}") yield return $"{place}, column EventType: QvApiModels has no {row.EventType} of the same number, so that nobody can claim it";
            if (!isSeen) yield return $"{place}, column EventType: {(isBanner ? Banners : Pages)} has nothing that shows a {row.EventType}";
        }

        foreach (EventChoiceGroupData row in tables.EventChoiceGroupRepository.GetValues())
            if (MissingGoals(tables, row.EventType, row.GroupNum) is { } fault) yield return $"event_choice_group_data, row {row.Id}, {fault}";
    }

    private static string? MissingGoals(MetaTableService tables, EventType type, int group)
    {
        (string goals, int count) = Logics.Events.CountGoals(tables, type, group);
        // Null means that there is at least one goal, which is what both loops in Run test for.
        return count > 0 ? null : $"column GroupNum: there is no goal of group {group} in {goals}, so that this {type} never pays";
    }
}
