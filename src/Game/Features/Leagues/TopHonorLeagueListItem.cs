using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>Somebody to fight for points. Once is enough: after that the row is grey and shows what it brought.</summary>
public sealed class TopHonorLeagueListItem : ListItem<TopHonorLeagueListItem.ItemData>
{
    private const float FoughtAlpha = 0.5f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txtName;
    [Bind] private Text _txtPower;
    [Bind] private UIHeroIcon[] _uiHeroIcons = [];
    [Bind] private GameObject _goFight;
    [Bind] private GameObject _goResultPoint;
    [Bind] private Text _txtWinPoint;
    [Bind] private Text _txtLosePoint;

    protected override void Show(ItemData data)
    {
        _txtName.Value = $"{data.StrNickname} - {data.StrPoint} ({data.StrRank})";
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        ShowHeroes(_uiHeroIcons, data.HeroIconDatas);
        _canvasGroup.Alpha = data.CanAttack ? 1 : FoughtAlpha;
        _goFight.SetActive(data.CanAttack);
        _goResultPoint.SetActive(!data.CanAttack);
        _txtWinPoint.GameObject.SetActive(data.ResultPoint >= 0);
        _txtLosePoint.GameObject.SetActive(data.ResultPoint < 0);
        _txtWinPoint.Value = _txtLosePoint.Value = Signed(data.ResultPoint);
    }

    internal static void ShowHeroes(UIHeroIcon[] icons, List<UIHeroIcon.Data> heroes) =>
        Slots.Fill(icons, heroes, static (icon, hero) => icon.UpdateView(hero));

    /// <summary>Heroes whom this version does not know are left out.</summary>
    internal static List<UIHeroIcon.Data> IconsOf(IEnumerable<HeroInventoryUnit?>? heroes, bool isGray = false) =>
        [.. (heroes ?? []).Where(static hero => hero != null)
            .Select(hero => new UIHeroIcon.Data(hero!.UnitMetaId, hero.Level, isGray)).Where(static icon => icon.UnitData != null)];

    /// <summary>What was won says so.</summary>
    internal static string Signed(long points) => points.ToString("+#;-#;0", CultureInfo.InvariantCulture);

    public sealed class ItemData : ListItemData
    {
        public ItemData(TopHonorLeagueOpponent opponent, int index)
        {
            (Index, UserId, StrNickname, Power) = (index, opponent.UserId, opponent.Nickname ?? "", opponent.Power);
            StrPoint = LocalText.GetStringFormat("Top_Honor_Point", opponent.Point);
            StrRank = LocalText.GetStringFormat("Guild_Join_Ranking", opponent.Rank);
            (CanAttack, ResultPoint) = (opponent.Attack, opponent.ResultPoint);
            HeroIconDatas = IconsOf(opponent.Heroes, !opponent.Attack);
        }

        public long UserId { get; }

        public string StrNickname { get; }

        public string StrPoint { get; }

        public string StrRank { get; }

        public int Power { get; }

        public List<UIHeroIcon.Data> HeroIconDatas { get; }

        /// <summary>Not fought yet.</summary>
        public bool CanAttack { get; }

        public int ResultPoint { get; }
    }
}
