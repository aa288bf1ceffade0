using QvMetaTable.Defines;

namespace LocalServer;

/// <summary>Deeds added up. Every player has one for their whole life; whatever counts for a day or an event can keep another.</summary>
internal sealed class DeedTally
{
    /// <summary>By deed, then by subject; 0 holds all subjects together.</summary>
    public Dictionary<QuestObject, Dictionary<int, long>> Counts { get; set; } = [];

    public long Of(QuestObject what, int subject = 0) => Counts.TryGetValue(what, out var subjects) ? subjects.GetValueOrDefault(subject) : 0;

    public void Add(Deed deed)
    {
        if (!Counts.TryGetValue(deed.What, out var subjects)) Counts[deed.What] = subjects = [];
        Count(0);
        if (deed.Subject != 0) Count(deed.Subject);

        void Count(int subject)
        {
            long before = subjects.GetValueOrDefault(subject);
            subjects[subject] = deed.IsPeak ? Math.Max(before, deed.Amount) : before + Math.Min(deed.Amount, long.MaxValue - before);
        }
    }
}
