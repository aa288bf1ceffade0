using Game.Shell;
using QvEngine.Storage;

namespace Game.Data;

/// <summary>By what a list is sorted, and in which direction. The player's choice is kept on this device.</summary>
/// <param name="list">The first word of the keys under which it is stored.</param>
/// <param name="page">For the lists of a troop, the page from which it was opened.</param>
internal sealed class SortChoice<T>(string list, string page = "") where T : struct, Enum
{
    private string Suffix => $"_{GameService.Instance.DataManager.User.UserId}{(page == "" ? "" : "_" + page)}";

    private string Prefix => page == "" ? "" : page + "_";

    public T SortType { get; private set; }

    public bool IsDescending { get; private set; } = true;

    /// <summary>What cannot be read leaves the choice as it is.</summary>
    public SortChoice<T> Load()
    {
        if (Enum.TryParse(Read("SortType"), out T type) && Enum.IsDefined(type)) SortType = type;
        if (bool.TryParse(Read("Descending"), out bool isDescending)) IsDescending = isDescending;
        return this;
    }

    public void Set(T type, bool isSave)
    {
        SortType = type;
        if (isSave) Write("SortType", type.ToString());
    }

    public void Set(bool isDescending, bool isSave)
    {
        IsDescending = isDescending;
        if (isSave) Write("Descending", isDescending.ToString());
    }

    /// <summary>The choices for a troop begin with the name of their page.</summary>
    private string Read(string what) => Preferences.GetString(list + what + Suffix) is var text && text.StartsWith(Prefix, StringComparison.Ordinal) ? text[Prefix.Length..] : "";

    private void Write(string what, string value) => Preferences.SetString(list + what + Suffix, Prefix + value);
}
