using Game.Ui.Rows;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using SetupMode = Game.Features.Decks.DeckSetupContent.SetupMode;

namespace Game.Features.Decks;

/// <content>The other side: monsters, or another player's troop whose strength is compared with the own.</content>
public sealed partial class DeckSetupPage
{
    [Bind] private EnemyView[] _enemies = [];
    [Bind] private GameObject _goPower;
    [Bind] private GameObject _goVSPower;
    [Bind] private VSPower _opponent;
    [Bind] private VSPower _player;
    [Bind] private GameObject _goLeagueWarMatch;
    [Bind] private Button _btnStageEffect;
    [Bind] private UIStageEffect[] _stageEffects = [];

    private void SetRivals()
    {
        if (_content.Mode == SetupMode.LeagueMode) SeekOpponent(false);
        else ShowRivals();
    }

    /// <summary>Under which conditions one fights. A tap explains them.</summary>
    private void ShowStageEffects()
    {
        var ids = DataManager.GameMode.GameModeData is { CanStageEffectIcon: true } ? _content.Processor.StageEffectIds : [];
        _btnStageEffect.GameObject.SetActive(ids.Count > 0);
        Slots.Fill(_stageEffects, ids, static (sign, id) => sign.Set(id));
    }

    private void OnClick_StageEffect()
    {
        TooltipManager.ShowStageEffectInfo(_content.Processor.StageEffectIds, TooltipPivotType.Up);
        TooltipManager.SetPosition(_btnStageEffect.Transform.Position);
    }

    /// <summary>The league says whom one meets, or finds somebody else for a price.</summary>
    private void SeekOpponent(bool isNew)
    {
        const float SearchSeconds = 1;
        _content.Processor.PerformOpponentHeroDeck();
        foreach (var enemy in _enemies) enemy.Hide();
        _goVSPower.SetActive(false);
        _goLeagueWarMatch.SetActive(true);
        _content.OnReqLeagueOpponent(isNew, _ =>
        {
            // The season may have ended meanwhile, and this page with it.
            if (IsOpened) CallLater(SearchSeconds, ShowMatch);
        });
        SetEnableButton();

        void ShowMatch()
        {
            ShowRivals();
            SetEnableButton();
        }
    }

    private void ShowRivals()
    {
        var processor = _content.Processor;
        var opponent = processor.OpponentHeroDeck;
        _goLeagueWarMatch.SetActive(false);
        _goPower.SetActive(opponent == null);
        _goVSPower.SetActive(opponent != null);
        int count = opponent?.Heroes.Count ?? processor.Enemies.Count;
        for (int i = 0; i < _enemies.Length; i++)
        {
            if (i >= count) _enemies[i].Hide();
            else if (opponent != null) _enemies[i].Show(opponent.Heroes[i]);
            else _enemies[i].Show(processor.Enemies[i]);
        }

        EnemyView.Arrange(_enemies.AsSpan(0, Math.Min(count, _enemies.Length)));
        if (opponent == null) return;
        var profile = DataManager.User.Profile;
        _opponent.UpdateView(opponent.ThumbnailId, opponent.FrameId, opponent.Name, opponent.Power);
        _player.UpdateView(
            profile?.Insignia?.ThumbnailMetaId ?? 0, profile?.Insignia?.FrameMetaId ?? 0, DataManager.User.User?.Nickname ?? "", processor.GetCurrentDeckHeroPower());
    }
}
