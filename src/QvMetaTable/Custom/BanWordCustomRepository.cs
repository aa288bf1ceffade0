using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>What texts that other players read must not contain.</summary>
public sealed class BanWordCustomRepository(BanWordRepository repository) : BannedTextCustomRepository<BanWordData>(repository)
{
    public bool IsBanWord(string checkString) => Tree.Contains(checkString);

    /// <summary>The text with every banned word in it masked.</summary>
    public string FindAllAndReplaceBanWord(string checkString, char replace) => Tree.FindAllAndReplace(checkString, replace);
}
