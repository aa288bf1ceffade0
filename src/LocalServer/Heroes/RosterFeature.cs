/*
 * Answers the endpoints that list heroes and costumes, and the one that changes a hero's costume.
 * The lists come straight from the player's Roster, while the top five with their powers come from
 * the realm's people. Dress is the only rule here that changes anything, and it writes to the
 * stored hero.
 */
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;

namespace LocalServer.Heroes;

/// <summary>Lists a player's heroes and dresses them.</summary>
internal sealed class RosterFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HeroApi.Get, call => new SlotResponse { Hero = call.Player.Heroes.Get(call.Query<long>("slotId")) });
        // The spread makes a new list, but the heroes in it are the stored records.
        routes.Map(HeroApi.List, call => new ListResponse { Heroes = [.. call.Player.Heroes.All] });
        routes.Map(HeroApi.ListWithCostume, call => new ListWithCostumeResponse { Heroes = [.. call.Player.Heroes.All], Costumes = [.. call.Player.Heroes.Costumes] });
        routes.Map(HeroApi.CostumeList, call => new CostumeListResponse { Costumes = [.. call.Player.Heroes.Costumes] });
        routes.Map(HeroApi.CostumeEquip, Dress);
        // Nothing lets a player mark favourites, so they are those whom the player has raised the most.
        routes.Map(HeroApi.Favor, call => call.Player.Heroes.Best.ConvertAll(hero => hero.UnitMetaId));
        routes.Map(HeroApi.GetBattlePowerTop5HeroList,
            call => new BattlePowerTopHeroListResponse { BattlePowerTopHeroes = call.People.Get(call.Player.Id).TopHeroes });
    }

    private static EquipCostumeResponse Dress(Call call, EquipCostumeRequest request)
    {
        HeroInventoryUnitWithCostume hero = call.Player.Heroes.Get(request.HeroSlotId);
        // The request names the costume by its slot id, so only costumes the player owns and the
        // tables know can be found.
        HeroInventoryCostume costume = call.Player.Heroes.Costumes.FirstOrDefault(owned => owned.Id == request.CostumeSlotId)
            ?? throw new Refusal(QvErrorCode.ECH_HERO_COSTUME_SLOT_NOT_EXIST);
        // A costume fits just the hero it is linked to. One that came before its hero has owner 0
        // and matches once Roster.Add has linked it.
        Refusal.Unless(costume.HeroSlotId == hero.Id, QvErrorCode.ECH_COSTUME_EQUIP_MISMATCH_UNITID);
        (hero.CostumeId, hero.CostumeMetaId) = (costume.Id, costume.CostumeMetaId);
        return new EquipCostumeResponse { Hero = hero, EquipCostume = costume };
    }
}
