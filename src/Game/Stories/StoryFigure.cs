using Game.Services.Assets;
using Game.Shell;
using QvEngine.Animation.Skeletons;

namespace Game.Stories;

/// <summary>Somebody who speaks. Body, face and mouth move by themselves, and who is there already only changes what they do.</summary>
public sealed class StoryFigure
{
    private const string Idle = "idle", Speech = "talk";
    private const float SpeechEnd = 0.2f;

    private readonly SkeletonGraphic _graphic;
    private readonly Action<SkeletonGraphic, int> _setUp;
    private int _npcId;

    private StoryFigure(SkeletonGraphic graphic, Action<SkeletonGraphic, int> setUp) => (_graphic, _setUp) = (graphic, setUp);

    /// <summary>The layers of movements, the higher ones over the lower.</summary>
    private enum TrackIndex
    {
        Action = 0,
        Emotion = 1,
        Talk = 2,
    }

    public static StoryFigure InStory(SkeletonGraphic graphic) => new(graphic, GameUtils.SetNpcSpine);

    /// <summary>In the small speech box.</summary>
    public static StoryFigure InMiniDialogue(SkeletonGraphic graphic) => new(graphic, GameUtils.SetNpcStoryMiniDialogueSpine);

    /// <summary>Beside the words of a lesson.</summary>
    public static StoryFigure InLesson(SkeletonGraphic graphic) => new(graphic, static (graphic, npcId) =>
    {
        GameUtils.SetNpcSpine(graphic, npcId);
        graphic.Transform.AnchoredPosition = default;
        if (GameService.Instance.MetaTableManager.NpcSpineViewRepository.Get(npcId) is { } row) graphic.Transform.Scale = row.TutorialLocalScale;
    });

    /// <param name="npcId">Who; below 1 nobody.</param>
    /// <param name="animation">What the body does; without it they just stand there.</param>
    /// <param name="emotion">The face, if it shows anything.</param>
    /// <returns>Whether somebody has come who was not there before.</returns>
    public bool Show(int npcId, string? animation, string? emotion)
    {
        bool isNew = npcId > 0 && npcId != _npcId;
        _npcId = Math.Max(npcId, 0);
        _graphic.Enabled = npcId > 0;
        if (npcId <= 0) return false;
        if (isNew) _setUp(_graphic, npcId);
        Play(string.IsNullOrEmpty(animation) ? Idle : animation, TrackIndex.Action);
        if (string.IsNullOrEmpty(emotion)) _graphic.FadeOut((int)TrackIndex.Emotion, 0);
        else Play(emotion, TrackIndex.Emotion);
        return isNew;
    }

    public void Talk()
    {
        if (_npcId > 0) Play(Speech, TrackIndex.Talk);
    }

    public void EndTalk()
    {
        if (_graphic != null && _graphic.IsActiveAndEnabled) _graphic.FadeOut((int)TrackIndex.Talk, SpeechEnd);
    }

    /// <summary>What plays already goes on, and what a figure cannot do it leaves.</summary>
    private void Play(string animation, TrackIndex track)
    {
        if (_graphic.HasAnimation(animation) && _graphic.Current((int)track)?.Name != animation) _graphic.Play(animation, true, (int)track);
    }
}
