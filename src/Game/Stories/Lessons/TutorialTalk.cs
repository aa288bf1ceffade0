using System.Numerics;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Stories.Lessons;

/// <summary>Somebody who explains: a figure, and its words above the head.</summary>
public sealed class TutorialTalk : Component
{
    /// <summary>Who explains a move looks over the edge of the board.</summary>
    private const float BoardEdge = 0.598f, SunkAtBoard = -85, SizeAtBoard = 0.85f;

    /// <summary>In the upper half nobody has ground to stand on: they look over their own words.</summary>
    private const float WordsEdge = 0.656f;

    /// <summary>Where the words stand: above a head, or before all that would be cut off.</summary>
    private static readonly Vector2 WordsAbove = new(192, 392), WordsBefore = new(228, -140);

    [Bind] private GameObject _shade;
    [Bind] private ClipPlayer _guide;
    [Bind] private SkeletonGraphic _sgEx;
    [Bind] private Transform _ground;
    [Bind] private Transform _balloon;
    [Bind] private Text _balloonText;
    [Bind] private GameObject _tail;

    private StoryFigure? _figure;
    private TypeWriter? _typeWriter;
    private bool _isTalking;

    public bool IsTyping => _typeWriter is { IsTyping: true };

    /// <param name="talk">Who says what.</param>
    /// <param name="place">Where they stand.</param>
    /// <param name="isShaded">Darkens the half of the screen in which they stand at the bottom. Off when something else does.</param>
    public void Show(InGameTalkData talk, eSpinePos place, bool isShaded = false)
    {
        bool isOnTop = place == eSpinePos.Top;
        _shade.SetActive(isShaded);
        Stand(isOnTop ? WordsEdge : 0, 0, 1, isOnTop);
        Say(talk);
    }

    /// <summary>Leaves the whole board to be seen.</summary>
    public void ShowOverBoard(InGameTalkData talk)
    {
        _shade.SetActive(false);
        Stand(BoardEdge, SunkAtBoard, SizeAtBoard, isBehindWords: false);
        Say(talk);
    }

    /// <summary>Shows all the words at once.</summary>
    public void Complete() => _typeWriter?.Fin();

    public void Hide() => GameObject.SetActive(false);

    protected override void OnFrame()
    {
        if (!_isTalking || IsTyping) return;
        _isTalking = false;
        _figure?.EndTalk();
    }

    private void Stand(float foot, float sunk, float size, bool isBehindWords)
    {
        var guide = _guide.Transform;
        (guide.AnchorMin, guide.AnchorMax) = (new(0.5f, foot), new(0.5f, foot));
        guide.Scale = new(size);
        _ground.AnchoredPosition = new(0, sunk);
        _balloon.AnchoredPosition = isBehindWords ? WordsBefore : WordsAbove + new Vector2(0, sunk);
        _tail.SetActive(!isBehindWords);
    }

    private void Say(InGameTalkData talk)
    {
        GameObject.SetActive(true);
        _figure ??= StoryFigure.InLesson(_sgEx);
        _typeWriter ??= new TypeWriter(_balloonText);
        if (_figure.Show(talk.NpcId, talk.Animation, null)) _guide.Play();
        _figure.Talk();
        _isTalking = true;
        _typeWriter.Play(StoryTalkBox.ReplacePlayerName(LocalText.GetScriptString(talk.ScriptId)));
    }
}
