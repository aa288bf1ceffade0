using System.Collections;
using Game.Battle.Effects;
using Game.Services.Sounds;
using Game.Shell;
using QvEngine.Input;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <content>The leader of a parade has a mood for each of his shapes: its music, a word of his, and the next part of his story.</content>
public sealed partial class IngameShow
{
    private const string VoiceFolder = "Sounds/Voice/";

    /// <summary>Until an entrance hides the field.</summary>
    private const float EntranceSeconds = 0.5f;

    /// <summary>Where no story comes between them, his two words would be one noise.</summary>
    private const float WordSeconds = 1;

    private Routine? _entrance;

    public override IEnumerator IntroduceBoss(AdventBossData next)
    {
        PlayMusic(next.StageBgm);
        if (string.IsNullOrEmpty(next.IntroFx)) yield break;
        _entrance = view.StartRoutine(Enter(next.IntroFx));
        yield return Wait.Seconds(EntranceSeconds);
        SetField(next.IngameBg1, next.IngameBg2);
    }

    /// <summary>Nobody can touch what changes behind it.</summary>
    private IEnumerator Enter(string fx)
    {
        using var touches = TouchBlock.Begin("the boss changes his shape");
        var effect = _blocks.Skills.Fx.Create(fx, _blocks.Skills.Fx.BoardCenter, CanvasLayer.StageEffect, ReqType.New);
        while (effect != null && effect.ActiveSelf) yield return null;
    }

    public override IEnumerator GreetBoss(AdventBossData shape)
    {
        Speak(shape.PhaseStartVoice);
        yield return ExplainBoss(shape);
    }

    public override IEnumerator TellBossStory(AdventBossData shape)
    {
        if (_entrance is { } entrance) yield return entrance;
        Speak(shape.PhaseStartVoice);
        bool isTold = false;
        GameService.Instance.StoryManager.PlayAdventRaidPhaseChangeStoryByGroupId(shape.PhaseStartStory, () => isTold = true);
        while (!isTold) yield return null;
        if (shape.PhaseStartStory == 0) yield return Wait.Seconds(WordSeconds);
        Speak(shape.AfterStoryVoice);
        yield return ExplainBoss(shape);
    }

    private static void Speak(string? voice)
    {
        if (!string.IsNullOrEmpty(voice)) SoundManager.Play_SoundClip(VoiceFolder, voice);
    }

    public override IEnumerator ShowGuideOnceInSeason(string? key)
    {
        var advent = GameService.Instance.DataManager.Advent;
        if (!string.IsNullOrEmpty(key) && advent.CurrentAdventLobby is { } lobby)
            yield return advent.CheckAndPlayImageGuideOnceInSeason(OpenImageGuide, lobby.Id, lobby.SeasonId, key);
    }

    /// <summary>What is new about him can be looked up.</summary>
    private IEnumerator ExplainBoss(AdventBossData shape)
    {
        if (!string.IsNullOrEmpty(shape.ImageGuideAsset)) SetImageGuide(shape.ImageGuideAsset);
        return ShowGuideOnceInSeason(shape.ImageGuideAsset);
    }
}
