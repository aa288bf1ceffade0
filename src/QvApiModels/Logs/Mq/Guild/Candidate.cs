/*
 * Describes one guild in the Candidates list of a match message, with its power, last result flag
 * and both streak counters.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>Travels in <see cref="GuildWarMatchRequest"/>.</summary>
public sealed class Candidate
{
    public long GuildId { get; set; }
    public long GuildPower { get; set; }
    public long Season { get; set; }
    public bool Win { get; set; }
    public int WinStreakCount { get; set; }
    public int LoseStreakCount { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
