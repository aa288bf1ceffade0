using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <content>
/// Chooses for the player: as few as possible who meet as many conditions as possible, and then whoever is free. Heroes with one or two stars
/// come last, unless somebody like them is asked for. Another press brings other heroes.
/// </content>
public sealed partial class ExpeditionDeckSetupContent
{
    private readonly List<AutoSelectBonusData> _autoSelBonusHeroDatas = [];
    private readonly List<AutoSelectBonusData> _autoSelBonusHelperDatas = [];

    /// <summary>Whoever was chosen by the last presses lets others go first.</summary>
    private readonly List<AutoSelectBonusData> _removeAutoSelBonusHeroDatas = [];

    private readonly List<int> _autoSelectHeroIds = [];
    private readonly List<int> _autoSelectHelperIds = [];
    private int _autoSelectCount;

    /// <summary>Whether the last press found a whole party.</summary>
    public bool IsAutoSelect() => _autoSelectHeroIds.Count >= ExpeditionData.RequiredHeroAmount && _autoSelectHelperIds.Count >= ExpeditionData.RequiredHelperAmount;

    public void OnAutoSelect()
    {
        _autoSelectCount++;
        SetAutoSelectBonusData();
        if (!IsAutoSelect())
        {
            ToastManager.ShowSystemMsgStringId("Expedition_AutoSelect_Toast_Msg_Own");
            return;
        }

        _selectHeroIds.Clear();
        _selectHeroIds.AddRange(_autoSelectHeroIds);
        _selectHelperIds.Clear();
        _selectHelperIds.AddRange(_autoSelectHelperIds);
        foreach (var hero in HeroDatas) hero.IsSelect = _selectHeroIds.Contains(IdOf(hero));
        foreach (var helper in HelperDatas) helper.IsSelect = _selectHelperIds.Contains(helper.HelperId);
        if (_view != null) _view.UpdateSelect(true);
    }

    private void ResetAutoSelect()
    {
        _autoSelectCount = 0;
        _removeAutoSelBonusHeroDatas.Clear();
        _autoSelBonusHeroDatas.Clear();
        _autoSelBonusHelperDatas.Clear();
        foreach (var hero in HeroDatas)
            if (!hero.IsExploring)
                _autoSelBonusHeroDatas.Add(new AutoSelectBonusData(
                    IdOf(hero), (BirthGrade)hero.Grade, _checkBonusCdn.FindAll(type => IsBonusConditionHeroCheck(type, IdOf(hero)))));
        foreach (var helper in HelperDatas)
            if (!helper.IsExploring)
                _autoSelBonusHelperDatas.Add(new AutoSelectBonusData(
                    helper.HelperId, helper.Grade, _checkBonusCdn.FindAll(type => IsBonusConditionHelperCheck(type, helper.HelperId))));
    }

    private void SetAutoSelectBonusData()
    {
        var (heroes, aside) = (GetAutoSelectHeroDatas(), _removeAutoSelBonusHeroDatas);
        var (wantedHeroes, wantedHelpers) = (ExpeditionData.RequiredHeroAmount, ExpeditionData.RequiredHelperAmount);
        _autoSelectHeroIds.Clear();
        _autoSelectHelperIds.Clear();
        if (_autoSelBonusHelperDatas.Count < wantedHelpers || _autoSelBonusHeroDatas.Count < wantedHeroes) return;

        List<BonusConditionType> open = [.. _checkBonusCdn];
        SetAutoSelectBonusData(wantedHeroes, open, heroes, _autoSelectHeroIds);
        bool needsAll = open.Count > 0 && _autoSelectHeroIds.Count < wantedHeroes;
        if (needsAll) SetAutoSelectBonusData(wantedHeroes, open, aside, _autoSelectHeroIds);
        SetAutoSelectBonusData(wantedHeroes, open, _autoSelBonusHeroDatas, _autoSelectHeroIds);
        SetAutoSelectData(wantedHeroes, heroes, _autoSelectHeroIds);
        if (_autoSelectHeroIds.Count < wantedHeroes)
        {
            needsAll = true;
            SetAutoSelectData(wantedHeroes, aside, _autoSelectHeroIds);
        }

        SetAutoSelectData(wantedHeroes, _autoSelBonusHeroDatas, _autoSelectHeroIds);
        if (needsAll) aside.Clear();
        SetAutoSelectBonusData(wantedHelpers, open, _autoSelBonusHelperDatas, _autoSelectHelperIds);
        SetAutoSelectData(wantedHelpers, _autoSelBonusHelperDatas, _autoSelectHelperIds);
    }

    /// <summary>Who goes first: of the heroes with one or two stars only where somebody like them is asked for, and one of each is enough.</summary>
    private List<AutoSelectBonusData> GetAutoSelectHeroDatas()
    {
        var aside = _removeAutoSelBonusHeroDatas;
        if (aside.Count > 0 && _autoSelectCount >= 2)
        {
            _autoSelectCount = 0;
            aside.Clear();
        }

        var taken = new List<AutoSelectBonusData>();
        foreach (var hero in _autoSelBonusHeroDatas)
        {
            if (aside.Contains(hero)) continue;
            if (hero.IsLow)
            {
                var wish = hero.Grade == BirthGrade.Star1 ? BonusConditionType.Star1 : BonusConditionType.Star2;
                if (_checkBonusCdn.Contains(wish) && !taken.Exists(other => other.Grade == hero.Grade)) taken.Add(hero);
            }
            else
            {
                (_autoSelectHeroIds.Contains(hero.MetaId) ? aside : taken).Add(hero);
            }
        }

        return taken;
    }

    /// <summary>Again and again whoever meets most of what is still open, until nothing is or the basket is full.</summary>
    private static void SetAutoSelectBonusData(int required, List<BonusConditionType> open, List<AutoSelectBonusData> candidates, List<int> chosen)
    {
        while (open.Count > 0 && chosen.Count < required)
        {
            var fitting = candidates
                .Where(one => !chosen.Contains(one.MetaId) && open.Exists(one.Meets))
                .OrderByDescending(static one => one.IsLow)
                .ThenByDescending(one => open.Count(one.Meets))
                .ToList();
            if (fitting.Count == 0) return;
            var first = open.Find(type => fitting.Exists(one => one.Meets(type)));
            var best = fitting.Find(one => one.Meets(first))!;
            chosen.Add(best.MetaId);
            open.RemoveAll(best.Meets);
        }
    }

    /// <summary>Fills the basket with those who joined last.</summary>
    private static void SetAutoSelectData(int required, List<AutoSelectBonusData> candidates, List<int> chosen) =>
        chosen.AddRange(candidates.Select(static one => one.MetaId).Except(chosen).OrderDescending().Take(Math.Max(0, required - chosen.Count)).ToList());

    /// <summary>Somebody who is free.</summary>
    private sealed record AutoSelectBonusData(int MetaId, BirthGrade Grade, List<BonusConditionType> BonusConditionTypes)
    {
        public bool IsLow => Grade is BirthGrade.Star1 or BirthGrade.Star2;

        public bool Meets(BonusConditionType type) => BonusConditionTypes.Contains(type);
    }
}
