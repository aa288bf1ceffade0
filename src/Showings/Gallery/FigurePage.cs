/*
 * Lets the user browse the figures whose path matches Shows. Choose puts a figure on the stage and
 * rebuilds the keys if its animations differ, while Play starts an animation on the stage and on
 * the cards in view. Both share _animation, which FillCard also reads, so a card that scrolls into
 * view later joins in with the same movement.
 */
using System.Text.RegularExpressions;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>A group of figures on cards, the chosen one on a stage, and a key for each of its animations, which all of them then play.</summary>
public sealed class FigurePage : Component
{
    [Bind] private Image _wallpaper;
    [Bind] private FigureStand _stage;
    [Bind] private ListView _cards;
    [Bind] private ListView _moves;

    private CastMember[] _cast = [];
    private string[] _animations = [];
    private string _animation = "";

    /// <summary>A regular expression for the paths of the figures.</summary>
    public string Shows { get; set; } = "";

    protected override void OnStarted()
    {
        _cast = [.. CastMember.All().Where(member => Regex.IsMatch(member.Path, Shows))];
        // Without a match there is no first figure to choose, so the lists and the stage stay as
        // the layout has them.
        if (_cast.Length == 0) return;
        _cards.Init<FigureStand>(_cast.Length, FillCard, (_, index) => Choose(_cast[index]));
        _cards.Refill();
        Choose(_cast[0]);
    }

    private void FillCard(FigureStand card, int index)
    {
        card.Show(_cast[index]);
        card.Play(_animation);
    }

    private void Choose(CastMember member)
    {
        _wallpaper.Sprite = Sprites.Find($"unit_info_{member.Color}_bg");
        _stage.Show(member);
        string[] animations = [.. _stage.Animations];
        // Figures often share a set of names; the keys are made anew only when the names or their
        // order differ.
        if (!animations.SequenceEqual(_animations))
        {
            _animations = animations;
            _moves.Init<Button>(animations.Length, FillKey, (_, index) => Play(_animations[index]));
            _moves.Refill();
        }

        // The cards already play the kept animation, so only the stage has to start it. At the
        // first choice _animation is empty, and Play takes the figure's first one.
        if (animations.Contains(_animation)) _stage.Play(_animation);
        else Play(animations.FirstOrDefault(""));
    }

    private void FillKey(Button key, int index)
    {
        key.GameObject.Name = _animations[index];
        key.Text = Captions.Of(_animations[index]);
        key.GameObject.GetOrAdd<Looks>().Turn("on", _animations[index] == _animation);
    }

    private void Play(string animation)
    {
        _animation = animation;
        _stage.Play(animation);
        _moves.Refresh();
        for (int i = _cards.FirstRow; i < _cards.EndRow; i++)
            if (_cards.RowAt<FigureStand>(i) is { } card) card.Play(animation);
    }
}
