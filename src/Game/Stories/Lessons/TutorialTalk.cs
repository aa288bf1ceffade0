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
        (_half.AnchorMin, _half.AnchorMax) = (new(0, isOnTop ? 0.5f : 0), new(1, isOnTop ? 1 : 0.5f));
        _guide.Transform.AnchoredPosition = new(0, isOnTop ? RoomForKeys : 0);
        GameObject.SetActive(true);
        _figure ??= StoryFigure.InLesson(_sgEx);
        _typeWriter ??= new TypeWriter(_balloonText);
        if (_figure.Show(talk.NpcId, talk.Animation, null)) _guide.Play();
        _figure.Talk();
        _typeWriter.Play(StoryTalkBox.ReplacePlayerName(LocalText.GetScriptString(talk.ScriptId)));
    }

    /// <summary>Shows all the words at once.</summary>
    public void Complete() => _typeWriter?.Fin();

    public void Hide() => GameObject.SetActive(false);

    protected override void OnFrame()
    {
        if (!IsTyping) _figure?.EndTalk();
    }
}
