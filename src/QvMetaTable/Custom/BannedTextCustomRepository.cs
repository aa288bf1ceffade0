using QvMetaTable.Base;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Custom;

/// <summary>The words of a ban list. Those of every language count, whatever the player speaks.</summary>
public abstract class BannedTextCustomRepository<T>(QvDictRepository<T, int> words) where T : BannedTextData, new()
{
    private protected AhoCorasickTree Tree { get; } = new(words.GetValues().SelectMany(Words));

    private static IEnumerable<string> Words(T row) =>
        new[] { row.En, row.Kr, row.Jp, row.Tw, row.Ch, row.De, row.Pt, row.Fr, row.Es }.OfType<string>().Where(word => word != "");
}
