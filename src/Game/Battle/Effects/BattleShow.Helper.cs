using System.Collections;
using Game.Battle.Hud;
using Game.Battle.Skills;
using QvEngine;

namespace Game.Battle.Effects;

/// <content>The helper.</content>
public partial class BattleShow
{
    public virtual UIHelperUnit CreateHelperView() => new GameObject("Helper").Add<UIHelperUnit>();

    /// <summary>A boost: its effect, from the helper to everybody whom it has hit.</summary>
    public virtual IEnumerator Boost(string? fx, UIHelperUnit helper, IReadOnlyList<HitInfo> hits) => ShowHits(hits);
}
