using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>One of a few values, chosen with two arrows. It goes round in a circle.</summary>
public sealed class GuildTabSetting : Component
{
    [Bind] private Text _txt;
    [Bind] private Button _btnLeft;
    [Bind] private Button _btnRight;

    private string[] _texts = [];

    /// <summary>-1 while it shows a value that is not on offer.</summary>
    [NotInLayout]
    public int Index { get; private set; }

    public void Show(IEnumerable<string> texts, int index, string otherwise = "")
    {
        (_texts, Index) = ([.. texts], index);
        _txt.Value = index >= 0 ? _texts[index] : otherwise;
    }

    protected override void OnStarted()
    {
        _btnLeft.Clicked += () => Turn(-1);
        _btnRight.Clicked += () => Turn(1);
    }

    private void Turn(int step) => Show(_texts, Index < 0 ? 0 : (Index + step + _texts.Length) % _texts.Length);
}
