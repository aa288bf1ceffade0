/*
 * Turns a source text with link and picture tags into the markup that the base text draws, and
 * keeps the range where each link landed. Setting the value stores the source and rebuilds markup,
 * ranges and animation flag together; a frame does so again when a moving picture has its turn. A
 * tap is looked up in those ranges, so they must match the markup last written.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>
/// A text with links and pictures: &lt;a href=target&gt;shown&lt;/a&gt; is blue and can be tapped, &lt;quad name=atlas#sprite size=30 width=1/&gt;
/// is a picture. One whose name begins with "gif" goes through three pictures of that name.
/// </summary>
public sealed partial class Comp_RichText : Text, ITouchClick
{
    private const string LinkStart = "<color=#1F7FF0>";
    private const string LinkEnd = "</color>";
    private const int PicturesOfOne = 3;
    private const int LettersOfPicture = 4;
    private const float PictureSeconds = 0.25f;

    private readonly List<(int Start, int End, string Target)> _links = [];
    private string _source = "";
    private bool _isAnimated;
    private int _picture;

    /// <summary>The player tapped a link. Whoever opens its target sees to it that it is a page.</summary>
    public event Action<string>? HrefClicked;

    /// <summary>How long the text is when each picture counts as four letters.</summary>
    public int RealLength => Pictures().Replace(_source, static _ => new string(' ', LettersOfPicture)).Length;

    [LayoutName("text")]
    public override string Value
    {
        get => _source;
        set
        {
            _source = value ?? "";
            Write();
        }
    }

    protected override void OnCreated() => CatchesTouches = true;

    protected override void OnFrame()
    {
        if (!_isAnimated) return;
        // At 0.6 seconds this is 0.6 / 0.25 = 2.4, cut to 2; at 0.75 it is 3 % 3 = 0, and the row
        // begins again.
        int picture = (int)(Time.UnscaledNow / PictureSeconds) % PicturesOfOne;
        if (picture == _picture) return;
        _picture = picture;
        Write();
    }

    void ITouchClick.OnTouchClick(Touch touch)
    {
        var place = Transform.ToLocal(touch.Position);
        // The ranges count characters of the written markup, tags included, with the end left out.
        // The first hit decides; a tap elsewhere calls nobody.
        foreach (var (start, end, target) in _links)
            for (int i = start; i < end; i++)
                if (TryGetCharacter(i, out var letter) && letter.Contains(place))
                {
                    HrefClicked?.Invoke(target);
                    return;
                }
    }

    private void Write()
    {
        _links.Clear();
        // Draw sets this again if it meets a moving picture; without one, later frames rewrite
        // nothing.
        _isAnimated = false;
        if (!HasTags)
        {
            base.Value = _source;
            return;
        }

        var text = new StringBuilder();
        int at = 0;
        foreach (Match link in Links().Matches(_source))
        {
            text.Append(Draw(_source[at..link.Index])).Append(LinkStart);
            // Taken after the opening colour tag: "Go <a href=shop>here</a>" has its link from 3 +
            // 15 = 18 up to 22.
            int start = text.Length;
            text.Append(Draw(link.Groups[2].Value));
            _links.Add((start, text.Length, link.Groups[1].Value.Trim('"', '\'')));
            text.Append(LinkEnd);
            at = link.Index + link.Length;
        }

        base.Value = text.Append(Draw(_source[at..])).ToString();
    }

    private string Draw(string text) => Pictures().Replace(text, quad =>
    {
        string name = quad.Groups[1].Value.Split('#')[^1];
        if (name.StartsWith("gif", StringComparison.Ordinal))
        {
            _isAnimated = true;
            // Keeps only what stands before the first underscore: "gifstar_1" becomes "gifstar_2"
            // while the picture is 2.
            name = string.Create(CultureInfo.InvariantCulture, $"{name.Split('_')[0]}_{_picture}");
        }

        return $"<size={quad.Groups[2].Value}><sprite={name}></size>";
    });

    [GeneratedRegex(@"<a href=([^>\n\s]+)>(.*?)(</a>)", RegexOptions.Singleline)]
    private static partial Regex Links();

    [GeneratedRegex(@"<quad name=(.+?) size=(\d*\.?\d+%?) width=(\d*\.?\d+%?)/>", RegexOptions.Singleline)]
    private static partial Regex Pictures();
}
