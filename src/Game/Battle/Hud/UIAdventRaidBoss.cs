using System.Collections;
using Game.Battle.Units;
using Game.Services.Sounds;
using QvMetaTable.Repositories.Client;

namespace Game.Battle.Hud;

/// <summary>The leader of a parade. He has a word to say about each of his defeats.</summary>
public sealed class UIAdventRaidBoss : UIRaidBoss
{
    protected override UnitSpineViewType FigureView => UnitSpineViewType.Advent;

    public override IEnumerator Dead(UnitBase unit)
    {
        if (!IsDead && unit is AdventRaidBoss { Row.PhaseEndVoice: { Length: > 0 } voice }) SoundManager.Play_SoundClip("Sounds/Voice/", voice);
        return base.Dead(unit);
    }
}
