/*
 * Shows a rival's defence either as open to attack or as fought, and the whole look hangs on
 * IsBattleFinished. ItemData settles that flag from the player's own attack on the same slot; Show
 * then dims a fought row and puts the score in place of the fight sign. The popup around it reads
 * the same flag to decide whether a click counts.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>One of the rival's defences. One that has been fought shows what it brought.</summary>
public sealed class TopHonorTournamentOpponentDeckListItem : ListItem<TopHonorTournamentOpponentDeckListItem.ItemData>
{
    private const float FoughtAlpha = 0.5f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txt;
    [Bind] private Text _txtPower;
    [Bind] private UIHeroIcon[] _uiHeroIcons = [];
    [Bind] private GameObject _goFight;
    [Bind] private Text _txtScore;

    protected override void Show(ItemData data)
    {
        _txt.Value = LocalText.GetStringFormat("Top_Honor_Tournament_Defense_Count", data.Index);
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        TopHonorLeagueListItem.ShowHeroes(_uiHeroIcons, data.HeroIconDatas);
        // Set in both cases, as a row that is filled again with an open defence would otherwise
        // stay dim.
        _canvasGroup.Alpha = data.IsBattleFinished ? FoughtAlpha : 1;
        _goFight.SetActive(!data.IsBattleFinished);
        _txtScore.GameObject.SetActive(data.IsBattleFinished);
        _txtScore.Value = TopHonorLeagueListItem.Signed(data.Score);
    }

    public sealed class ItemData : ListItemData
    {
        /// <param name="attack">The player's own attack on it, if there was one.</param>
        public ItemData(long userId, TournamentDeck deck, TournamentAttackDeck? attack)
        {
            Index = deck.Slot;
            // No attack, no hero list and an empty one all mean that the defence is still open.
            IsBattleFinished = attack?.CostumedHeroes is { Count: > 0 };
            // The attack cannot be null here, since the flag is true only for one with heroes.
            // That is why the flag must be set first.
            Score = IsBattleFinished ? attack!.Score : 0;
            HeroIconDatas = TopHonorLeagueListItem.IconsOf(deck.CostumedHeroes, IsBattleFinished);
            Power = DataManager.TopHonor.GetOpponentPower(userId, deck.CostumedHeroes);
        }

        public List<UIHeroIcon.Data> HeroIconDatas { get; }

        public int Power { get; }

        public bool IsBattleFinished { get; }

        public int Score { get; }
    }
}
