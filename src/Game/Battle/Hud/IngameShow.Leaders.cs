using System.Collections;
using System.Numerics;
using Game.Battle.Effects;
using Game.Services.Sounds;
using Game.Shell;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <content>The leader of a parade has a mood for each of his shapes: its music, a word of his, and the next part of his story.</content>
public sealed partial class IngameShow
{
    private const string VoiceFolder = "Sounds/Voice/";

    /// <summary>Until an entrance hides the field.</summary>
    private const float EntranceSeconds = 0.5f;

    public override IEnumerator IntroduceBoss(AdventBossData next)
    {
        PlayMusic(next.StageBgm);
        if (string.IsNullOrEmpty(next.IntroFx)) yield break;
        _blocks.Skills.Fx.Create(next.IntroFx, Vector2.Zero, CanvasLayer.StageEffect, ReqType.New);
        yield return Wait.Seconds(EntranceSeconds);
        SetField(next.IngameBg1, next.IngameBg2);
    }

    public override IEnumerator GreetBoss(AdventBossData shape)
    {
        Speak(shape.PhaseStartVoice);
        yield return ExplainBoss(shape);
    }

    public override IEnumerator TellBossStory(AdventBossData shape)
    {
        Speak(shape.PhaseStartVoice);
        bool isTold = false;
        GameService.Instance.StoryManager.PlayAdventRaidPhaseChangeStoryByGroupId(shape.PhaseStartStory, () => isTold = true);
        while (!isTold) yield return null;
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
