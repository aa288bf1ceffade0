using Game.Services;

namespace Game.Data;

/// <summary>
/// What the player got and has not looked at yet, for each screen that shows a mark on it. It is kept on this device.
/// </summary>
internal sealed class NewMarks<TPage> where TPage : struct, Enum
{
    private readonly Dictionary<TPage, Dictionary<int, bool>> _pages = Enum.GetValues<TPage>().ToDictionary(static page => page, static _ => new Dictionary<int, bool>());
    private string _key = "";

    /// <summary>Takes over what is stored for the player, and from now on stores there.</summary>
    public void Load(string key)
    {
        _key = key;
        foreach (var marks in _pages.Values) marks.Clear();
        foreach (var (page, id, isNew) in StoredRecords.ReadList<Mark>(key))
            if (_pages.TryGetValue(page, out var marks)) marks[id] = isNew;
    }

    public void Save() => StoredRecords.WriteList(_key, _pages.SelectMany(static page => page.Value.Select(mark => new Mark(page.Key, mark.Key, mark.Value))));

    public bool HasAny(TPage page) => _pages[page].Count > 0;

    public bool Contains(TPage page, int id) => _pages[page].ContainsKey(id);

    public bool IsLit(TPage page, int id) => _pages[page].GetValueOrDefault(id);

    /// <summary>False when the page knew it already.</summary>
    public bool Add(TPage page, int id, bool isNew) => _pages[page].TryAdd(id, isNew);

    /// <summary>Returns whether there were any.</summary>
    public bool Clear(TPage page)
    {
        if (_pages[page].Count == 0) return false;
        _pages[page].Clear();
        Save();
        return true;
    }

    /// <summary>Returns whether it was marked.</summary>
    public bool Remove(TPage page, int id)
    {
        if (!_pages[page].Remove(id)) return false;
        Save();
        return true;
    }

    private sealed record Mark(TPage Key, int MetaId, bool IsNew);
}
