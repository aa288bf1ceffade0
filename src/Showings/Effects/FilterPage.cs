/*
 * Shares one instance of each filter among all graphics that show it, so OnFrame sets an amount
 * once and every one of them follows. The amounts come from the clock alone, and no state is
 * carried from frame to frame.
 */
using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Showings.Effects;

/// <summary>A page of the gallery on which each of the engine's filters comes and goes.</summary>
public sealed class FilterPage : Component
{
    private const float RoundSeconds = 3;

    private readonly GreyEffect _greying = new();
    private readonly TintEffect _flashing = new();
    private readonly DissolveEffect _dissolving = new();
    private readonly WipeEffect _wiping = new();

    [Bind] private Graphic[] _grey;
    [Bind] private Graphic[] _flash;
    [Bind] private Graphic[] _dissolve;
    [Bind] private Image[] _scroll;
    [Bind] private Graphic _wipe;

    private ScrollEffect? _scrolling;

    protected override void OnCreated()
    {
        foreach (var graphic in _grey) graphic.Effect = _greying;
        foreach (var graphic in _flash) graphic.Effect = _flashing;
        foreach (var graphic in _dissolve) graphic.Effect = _dissolving;
        // The first image's sprite serves for all scrolling images. If it has none, they get no
        // effect and OnFrame skips the offset.
        if (_scroll[0].Sprite is { } sprite) _scrolling = new ScrollEffect(sprite);
        foreach (var image in _scroll) image.Effect = _scrolling;
        _wipe.Effect = _wiping;
    }

    protected override void OnFrame()
    {
        float round = (float)(Time.Now / RoundSeconds % 1);
        // Swings softly from 0 to 1 and back: 0 at the start, 0.5 after 0.75 seconds, 1 after 1.5.
        float amount = (1 - MathF.Cos(round * MathF.Tau)) / 2;
        _greying.Amount = _dissolving.Amount = _wiping.Amount = amount;
        _flashing.Dark = new Color(amount, amount, amount);
        _scrolling?.Offset = new Vector2(round, 0);
    }
}
