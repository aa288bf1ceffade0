using Game.Services.Sounds;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>By what a list is sorted, and which way round.</summary>
public sealed class UISortDropdown : Component
{
    private const float TurnSeconds = 0.18f;

    [Bind] private DropDown _by;
    [Bind] private Button _order;
    [Bind] private Transform _icon;

    private Action<bool>? _sort;
    private bool _isDescending = true;

    /// <summary>The number of the choice, or -1 until there is one.</summary>
    public int SelectIndex { get; private set; } = -1;

    /// <summary>Offers the choices, and shows the first one until one is made.</summary>
    /// <param name="sort">Sorts the list anew by <see cref="SelectIndex"/>: descending, or not.</param>
    /// <param name="texts">What the choices are called.</param>
    /// <param name="isDescending">Which way round it begins.</param>
    public void OnInitialize(Action<bool>? sort, string[] texts, bool isDescending)
    {
        (_sort, SelectIndex, _isDescending) = (sort, -1, isDescending);
        _by.Close();
        _by.Options = texts;
        _by.Selected = 0;
        _icon.Rotation = Angle();
    }

    /// <summary>Chooses as a tap would.</summary>
    public void SetListItemIndex(int index)
    {
        if (index == SelectIndex) return;
        _by.Selected = SelectIndex = index;
        _sort?.Invoke(_isDescending);
    }

    protected override void OnCreated()
    {
        _by.Changed += SetListItemIndex;
        _by.Closed += static () => SoundManager.PlayUISound(SoundManager.Btn.Back);
        _order.Clicked += TurnRound;
    }

    private void TurnRound()
    {
        _by.Close();
        _isDescending = !_isDescending;
        _icon.RotateTo(Angle(), TurnSeconds).SetEase(Ease.OutBack);
        _sort?.Invoke(_isDescending);
    }

    private float Angle() => _isDescending ? 0 : 180;
}
