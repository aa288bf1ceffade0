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
    /// <summary>Keeps the words below the key past the lesson.</summary>
    private const float RoomForKeys = -60;

    /// <summary>Who explains a move looks over the edge of the board.</summary>
    private const float BoardEdge = 0.598f, RoomOverBoard = -72, SizeOverBoard = 0.85f;

    [Bind] private Transform _shade;
    [Bind] private Transform _half;
    [Bind] private ClipPlayer _guide;
    [Bind] private SkeletonGraphic _sgEx;
    [Bind] private Text _balloonText;

    private StoryFigure? _figure;
    private TypeWriter? _typeWriter;

    public bool IsTyping => _typeWriter is { IsTyping: true };

    /// <param name="talk">Who says what.</param>
    /// <param name="place">Where they stand. In one half of the screen they leave the other one bright.</param>
    public void Show(InGameTalkData talk, eSpinePos place)
    {
        bool isOnTop = place == eSpinePos.Top;
        _shade.GameObject.SetActive(place != eSpinePos.Full);
        _shade.Scale = new(1, isOnTop ? -1 : 1);
        Stand(isOnTop ? 0.5f : 0, isOnTop ? 1 : 0.5f, isOnTop ? RoomForKeys : 0, 1);
        Say(talk);
    }

    /// <summary>Leaves the whole board to be seen.</summary>
    public void ShowOverBoard(InGameTalkData talk)
    {
        _shade.GameObject.SetActive(false);
        Stand(BoardEdge, 1, RoomOverBoard, SizeOverBoard);
        Say(talk);
    }

    /// <summary>Shows all the words at once.</summary>
    public void Complete() => _typeWriter?.Fin();

    public void Hide() => GameObject.SetActive(false);

    protected override void OnFrame()
    {
        if (!IsTyping) _figure?.EndTalk();
    }

    private void Stand(float foot, float top, float sinks, float size)
    {
        (_half.AnchorMin, _half.AnchorMax) = (new(0, foot), new(1, top));
        (_guide.Transform.AnchoredPosition, _guide.Transform.Scale) = (new(0, sinks), new(size));
    }

    private void Say(InGameTalkData talk)
    {
        GameObject.SetActive(true);
        _figure ??= StoryFigure.InLesson(_sgEx);
        _typeWriter ??= new TypeWriter(_balloonText);
        if (_figure.Show(talk.NpcId, talk.Animation, null)) _guide.Play();
        _figure.Talk();
        _typeWriter.Play(StoryTalkBox.ReplacePlayerName(LocalText.GetScriptString(talk.ScriptId)));
    }
}
