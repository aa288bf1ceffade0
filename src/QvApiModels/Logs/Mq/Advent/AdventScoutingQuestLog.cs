/*
 * Carries one scouting quest entry; the request gathers such entries in its Logs list and supplies
 * the user, region and trace id once for them all.
 */
namespace QvApiModels.Logs.Mq.Advent;

/// <summary>Travels in <see cref="AdventScoutingQuestLogRequest"/>.</summary>
public sealed class AdventScoutingQuestLog
{
    public string? HashKey { get; set; }
    public int QuestId { get; set; }
    public int GroupNum { get; set; }
    public int DayOrder { get; set; }
    public string? QuestObject { get; set; }
    public int QuestObjectValue { get; set; }
    public int Progress { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
