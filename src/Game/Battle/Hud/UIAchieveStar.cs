using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The stars that can be won on a floor of the tower, what each asks for, and how far that is. Places count from 0.</summary>
public sealed class UIAchieveStar : Component
{
    /// <summary>Each with its star and its texts. One that asks for nothing is not seen.</summary>
    [Bind] private GameObject[] _conditions;
    [Bind] private GameObject[] _stars;
    [Bind] private Text[] _numbers;
    [Bind] private Text[] _labels;

    public void SetStarOn(int place, bool on) => _stars[place].SetActive(on);

    public bool IsStarOn(int place) => _stars[place].ActiveInHierarchy;

    public void SetLabel(int place, string text)
    {
        _conditions[place].SetActive(true);
        Show(_labels[place], text);
    }

    public void SetNumber(int place, int number) => Show(_numbers[place], number.ToString(CultureInfo.InvariantCulture));

    protected override void OnCreated()
    {
        foreach (var condition in _conditions) condition.SetActive(false);
        foreach (var text in _numbers.Concat(_labels)) text.Enabled = false;
    }

    private static void Show(Text text, string value)
    {
        text.Value = value;
        text.Enabled = true;
    }
}
