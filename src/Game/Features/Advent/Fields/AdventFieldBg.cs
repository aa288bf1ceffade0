using Game.Data;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Advent.Fields;

/// <summary>The ground of a march: its floats, and the door behind which the leader waits. What was shown once is not shown again.</summary>
public abstract class AdventFieldBg : ContentViewBase<AdventContent>
{
    [Bind] private Image _imgBg;
    [Bind] private GameObject _goDoor;
    [Bind] private AdventMonsterInfo[] _monsters = [];
    [Bind] private AdventMonsterInfo _boss;

    /// <summary>Whose parade it is.</summary>
    [NotInLayout]
    public AdventType AdventType { get; set; }

    protected AdventDataManager.SaveData Seen => DataManager.Advent.GetSaveData();

    protected AdventMonsterInfo[] Monsters => _monsters;

    protected AdventMonsterInfo Boss => _boss;

    protected GameObject Door => _goDoor;

    public abstract void UpdateView();

    /// <summary>After a battle: what was won breaks.</summary>
    public abstract void StartClearFx();

    /// <summary>From the street to the leader.</summary>
    public abstract void StartTransitionFx();

    /// <summary>Shows the door when the last float is won, and returns whether it did.</summary>
    public virtual bool StartDoorAppearFx()
    {
        if (_content.FieldData is not { IsAllClear: true } || Seen.IsDoorAppearFx) return false;
        _goDoor.SetActive(true);
        Seen.IsDoorAppearFx = true;
        DataManager.Advent.Save();
        return true;
    }

    /// <summary>While somebody talks, nothing else is to be read.</summary>
    public void ShowNames(bool areShown)
    {
        foreach (var monster in _monsters) monster.ShowName(areShown);
    }

    protected void SetFieldBg(AdventDataManager.AttackType attack)
    {
        var row = DataManager.Advent.CurrentAdventData;
        string? picture = attack == AdventDataManager.AttackType.Raid ? row?.FieldBossBgImage : row?.FieldBgImage;
        if (!string.IsNullOrEmpty(picture)) _imgBg.Sprite = SpriteService.GetAdventBg(picture);
    }

    /// <summary>What is won already counts as shown, unless the player has won it in the battle from which they come.</summary>
    protected void SetClearFieldFx()
    {
        if (DataManager.Advent.CurrentStageId > 0 || _content.FieldData is not { } march) return;
        bool isNew = march.IsAllClear && !Seen.IsDoorAppearFx;
        Seen.IsDoorAppearFx |= march.IsAllClear;
        for (int i = 0; i < Math.Min(_monsters.Length, march.FieldDatas.Count); i++)
        {
            if (!_content.IsClearField(march.FieldDatas[i].Id) || Seen.FieldCrashFx.Contains(i)) continue;
            Seen.FieldCrashFx.Add(i);
            isNew = true;
        }

        if (isNew) DataManager.Advent.Save();
    }

    protected override void OnStarted()
    {
        foreach (var monster in _monsters) monster.ClickEventField = field => _content.OnFieldInfo(field);
        _boss.ClickEventBoss = boss => _content.OnFieldBossInfo(boss);
    }
}
