using QvMetaTable.Defines;

namespace LocalServer.Missions;

/// <summary>What a mission asks for and brings, whichever table it stands in. Subject 0 stands for any.</summary>
internal sealed record Goal(int Id, QuestObject What, int Subject, int Target, int RewardId)
{
    /// <summary>It counts from the account's first day, not from the start of its day, season or event.</summary>
    public bool IsLifelong { get; init; }

    /// <summary>What it adds to its pass.</summary>
    public int Points { get; init; }

    public int Part { get; init; }

    /// <summary>The part that must be finished before this goal's reward can be taken, or 0.</summary>
    public int BeforePart { get; init; }

    /// <summary>How often it pays; only trade events pay more than once.</summary>
    public int Repetitions { get; init; } = 1;

    /// <summary>The count beyond which nothing more is to be had.</summary>
    public int Limit => Target * Repetitions;

    public bool Hears(Deed deed) => !IsLifelong && deed.What == What && (Subject == 0 || Subject == deed.Subject);
}
