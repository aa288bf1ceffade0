/*
 * Reveals a text by tweening its count of visible characters; Play may be called again while one
 * is coming, and Fin serves both the tween's completion and a caller who cuts it short.
 */
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;

namespace Game.Stories.Lessons;

/// <summary>Lets a text come letter by letter.</summary>
public sealed class TypeWriter(Text text)
{
    private const float SecondsPerLetter = 0.03f;

    private Tween? _typingTweener;

    public bool IsTyping { get; private set; }

    public void Play(string fullText)
    {
        _typingTweener?.Kill();
        text.Value = fullText;
        text.VisibleCharacters = 0;
        IsTyping = true;
        // A hundred letters take 3 seconds.
        _typingTweener = text.TypeOn(fullText.Length * SecondsPerLetter).OnComplete(Fin);
    }

    /// <summary>Shows the whole text.</summary>
    public void Fin()
    {
        IsTyping = false;
        _typingTweener?.Kill();
        _typingTweener = null;
        if (text != null) text.VisibleCharacters = int.MaxValue;
    }
}
