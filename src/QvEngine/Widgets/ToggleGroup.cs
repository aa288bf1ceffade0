namespace QvEngine.Widgets;

/// <summary>Sees to it that of all toggles below it one is on. Those of a group inside it are that group's own.</summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];
    private bool _isFollowing;

    /// <summary>Another toggle was turned on: its number in the order of the tree, or -1 when none is on.</summary>
    public event Action<int>? Changed;

    /// <summary>The player tapped the one that is on already.</summary>
    public event Action? Repeated;

    /// <summary>Whether the player may turn the last one off.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>The number of the toggle that is on, or -1.</summary>
    public int Selected
    {
        get => Toggles().FindIndex(static toggle => toggle.IsOn);
        set
        {
            var toggles = Toggles();
            if (value >= 0) toggles[value].IsOn = true;
            else if (Selected is >= 0 and var on) toggles[on].IsOn = false;
        }
    }

    /// <summary>Selects without telling anybody.</summary>
    public void SelectQuietly(int index)
    {
        var toggles = Toggles();
        for (int i = 0; i < toggles.Count; i++) toggles[i].SetQuietly(i == index);
    }

    internal void Repeat() => Repeated?.Invoke();

    internal void Follow(Toggle turned)
    {
        if (_isFollowing) return;
        _isFollowing = true;

        // Whoever hears that one went off may ask the group, which then lists its toggles anew.
        if (turned.IsOn)
            foreach (var toggle in Toggles().ToArray())
                if (toggle != turned) toggle.IsOn = false;
        _isFollowing = false;
        Changed?.Invoke(Selected);
    }

    private List<Toggle> Toggles()
    {
        _toggles.Clear();
        GameObject.GetAllInChildren(_toggles);
        for (int i = _toggles.Count - 1; i >= 0; i--)
            if (!ReferenceEquals(_toggles[i].Group, this)) _toggles.RemoveAt(i);
        return _toggles;
    }
}
