using QvApiModels.ContentsUnlock;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>A red mark that is lit while any of its conditions holds. It follows them only while its place is on the screen.</summary>
public sealed partial class UIBadge : ContentViewBase
{
    [Bind] private GameObject _goDot;

    private readonly List<BadgeCondition> _conditions = [];

    /// <summary>The conditions that the layout gives, separated by blanks.</summary>
    public string Conditions
    {
        get => string.Join(' ', _conditions);
        set
        {
            _conditions.Clear();
            _conditions.AddRange(value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<BadgeCondition>));
        }
    }

    /// <summary>The mark stays dark until this feature has opened: a newcomer finds the town's doors one after the other.</summary>
    public ContentsType? Since { get; set; }

    /// <summary>For which draw of the tavern a ticket counts: one hero, or ten, which is what the calls on its board ask for, too.</summary>
    public int TicketCount { get; set; } = 10;

    private bool IsDue => Since is not { } feature || DataManager.ContentUnlock.IsOpen(feature);

    /// <summary>For screens that know themselves whether the mark is lit.</summary>
    public void SetActive(bool isActive) => _goDot.SetActive(isActive);

    public void SetFlag(BadgeCondition condition)
    {
        if (condition == BadgeCondition.None || _conditions.Contains(condition)) return;
        _conditions.Add(condition);
        if (GameObject.ActiveInHierarchy) Listen();
        UpdateViewByList();
    }

    /// <summary>A row that shows something else now must not keep the marks of what it showed.</summary>
    public void ClearFlags()
    {
        StopListening();
        _conditions.Clear();
        SetActive(false);
    }

    public void UpdateViewByList() => SetActive(IsDue && _conditions.Exists(Holds));

    protected override void OnShown()
    {
        Listen();
        if (Since != null) DataManager.ContentUnlock.UpdateContentUnlock += UpdateViewByList;
        UpdateViewByList();
    }

    protected override void OnHidden()
    {
        StopListening();
        if (Since != null) DataManager.ContentUnlock.UpdateContentUnlock -= UpdateViewByList;
    }

    private void Listen()
    {
        foreach (var condition in _conditions) DataManager.Badge.AddAction(CategoryOf(condition), UpdateViewByList);
    }

    private void StopListening()
    {
        foreach (var condition in _conditions) DataManager.Badge.RemoveAction(CategoryOf(condition), UpdateViewByList);
    }
}
